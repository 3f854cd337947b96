/** Texts that are shown otherwise than the code writes them; every other one shows as written. */
export const texts = {
  Title2: "       To get the last version of the game, go to {site}",
  "Run of three": "Sequence",
  "The game profit2": "The game profit",
  "declared by": "taken by",
  Man: "Male",
  Woman: "Female",
  "No connection with any player": "Connection to player lost",
  "The game profit": "Game won by",
  Domino: "Dominoes",
  Connect: "Login",
  "Poker Texas Hold em": "Poker Texas Hold'em",
  with1: "with",
  OKEY: "Rummy",
  "Fun Money": "Chips",
  "backgammon-help":
    "You can move the pool after touching it and then touch the area where it is marked with an arrow or double tap. If you have two possible moving positions, move the bigger dice first.",
  "Bussines center": "Business center",
  "Download the last version of the game": "Download the latest version of the game",
  "You haven't got enought money to buy (m)": "You haven't got enough money to buy (m)",
  "You have recieved Start Bonus ": "You have received Start Bonus ",
  "You recieved (r) from your uncle's will!": "You received (r) from your uncle's will!",
};
