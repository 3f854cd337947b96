import type { LanguageName } from "./languages.ts";

/**
 * The texts that are translated, by their English wording; capitals and blanks count. A comment tells what
 * the wording alone does not: where a text stands and what stands beside it.
 */
export const catalogue = {
  "Boxes and buttons": [
    "OK",
    "Cancel",
    // button; in Santase also the call that closes the talon, spoken aloud
    "Close",
    "Yes",
    "No",
    "Save",
    "Delete",
    // button
    "Exit",
  ],
  "Notices of the connection and the server": [
    // title or button: log in to the server
    "Connect to Server",
    "No connection with server",
    "Please try again",
    "Invalid username or password",
    "This User name is not free",
    "This username not exist",
    "The registration is successful",
    "The registration is not successful",
    "You can't connect to this game",
    "This Game Has Started Without You. Please Select Another Game",
    // to a user whom the host has removed
    "You have been kicked of this table!",
    "(username) invites you. Do you want to enter into this game?",
    "(username) invites you. Do you want to enter into this game? ",
    "Download the last version of the game",
    // the page is an old copy
    "To play online, clear your browser cache!",
  ],
  "Login, registration and account": [
    // title over the two lines that follow, then the buttons "Login as guest" and "Local Game"
    "PLAY NOW",
    "Play online as guest",
    // continues "Play online as guest"
    "or against computer",
    // title, continued by "with real Players"
    "Play online",
    "with real Players",
    // button, short
    "Login as guest",
    // label of a switch: the password is kept
    "Remember me",
    // title and button
    "LOG IN",
    "Forgot password?",
    // between two rules, over the icons of other accounts
    "or login with",
    // followed by the link "Register"
    "Don't have account?",
    // link and button
    "Register",
    "Create Account",
    "I agree to the privacy policy",
    "Password",
    "Username",
    "Please enter a Username",
    "Please enter a Password",
    "Unacceptable characters in the username",
    "Unacceptable characters in the password",
    "Please enter a Email",
    "Please enter a valid Email",
    "The username must be greater than 2 chars",
    "The password must be greater than 2 chars",
    "Delete Profile",
    "Do you want to delete your profile: (username)?",
    "Your account will be deleted and cannot be recovered!",
    // button
    "Confirm",
    "Invalid Password!",
  ],
  "Choice of a game": [
    // button: against the computer
    "Local Game",
    // button
    "Online Game",
    "This game is not available for (os) at this moment. Do you want to install another version?",
  ],
  "Names of games": [
    "Belote 4 Players",
    "Belote 3 Players",
    "Belote 2 Players",
    // the game of Sixty-six
    "Schnapsen (66)",
    // the game of Three-Five-Eight
    "Sergeant Major (3-5-8)",
    "Bridge",
    "Bridge Rubber",
    // against the scores of other tables
    "Duplicate Bridge",
    "Backgammon",
    "Backgammon - Tapa",
    "Backgammon - Gulbara",
    "Backgammon 3 in 1",
    "Backgammon - Classic",
    // by the name of the game in this country
    "Ludo",
    // joins words: Backgammon 3 in 1
    "in",
    "Domino 2 Players",
    "Domino 3 Players",
    "Domino 4 Players",
    // the game
    "Domino",
    "Poker",
    "Poker Texas Hold em",
    "Poker Omaha Hi",
    "OKEY",
    "Monopoly",
    "Chess",
  ],
  "Side menu": [
    // menu, short; so are those that follow
    "New Game",
    "Web Site",
    "Language",
    "Sound",
    // menu: the design of the cards
    "Cards",
    "Chat",
    // menu: all hands lie face up
    "Open Cards",
    "Statistics",
    "Help",
    // menu: settings
    "Options",
    "You can allow or deny the entry of watchers into your game.",
    "You can set a password for your game. Only users who know it can enter your game.",
    "Are you sure you want to leave the game?",
  ],
  "Options, local results and designs": [
    // option: the only card that may be played is played by itself
    "Automatic release",
    // option: the dice are thrown by themselves
    "Automatic dice throw",
    "Show Rating",
    // option: the players' photographs
    "Show Pictures",
    // option: the colour of the own checkers, "Black" or "White" stands beside it
    "Backgammon Pools",
    "Black",
    "White",
    "Change Password",
    "Retype password",
    "The second password that you provided is different from the first one",
    // a number follows
    "Wins",
    // a number follows
    "Losses",
    // of the cards: heads the designs of the front
    "Face",
    // of the cards: heads the designs of the reverse
    "Back",
    "New Table Password",
  ],
  Lobby: [
    "Select one game from a list or create new",
    // label beside the list of games
    "Game",
    // heads the list of rooms
    "Rooms",
    "Select a Room",
    "Room",
    "Tables",
    // column: who sits at the table
    "Players",
    // narrow column: a picture of the table's state
    "Status",
    // column: who created the table
    "User",
    // column: the length of the match
    "Type",
    // column
    "Other players",
    // a number follows
    "Online Players",
    // a number follows: registered users
    "Registrations",
    // names of rooms: all four (with "Tournaments") must differ
    "General Room",
    // free of charge
    "Free Room",
    "Vip Room",
    // tournament column: the tournament is over
    "Played",
    // state of a table: a game is running
    "Play",
    // button, short: a table
    "Create",
    // button, short: sit down at a table
    "Join",
    // button, short: look on at a table
    "Watch",
    // title over the numbers of users
    "Server info",
    "Please select a game",
    "The password can be up to 10 characters. May contain only the following characters: A-Z, a-z, 0-9, -, _",
    // tooltips and switches, short
    "Find user",
    "Show friends",
    "Add friends",
    // switch: for chips
    "Play with bet",
    "Make a list of your friends to find them more easily.",
    "Show only games with your friends.",
    "Type a username or part of it to find a specific user.",
    "List of all online users.",
    "List of all registered users.",
    "Monthly rating ranking.",
    "Statistics from the played games.",
    "How many chips are available to the user in the account.",
    "Allow watchers to enter your game.",
    "Do not allow watchers to enter your game.",
    // title over the user's own data
    "My Details",
    "Edit Profile.",
    "Delete all your scores for this game.",
    "Delete results.",
    "Are you sure you want to delete all results from this game?",
    "Add 30 days VIP to your account.",
    "Become a VIP.",
    // a number stands before it
    "Chips",
    // ends the line "30 Chips will be deducted from your account."
    "will be deducted from your account.",
  ],
  "Details of a player": [
    "Name",
    "Country",
    "City",
    // label; "Man" or "Woman" follows
    "Sex",
    // sex: male
    "Man",
    // sex: female
    "Woman",
    "Age",
    // label: what the player tells about himself
    "Description",
    // label; a number follows
    "Rating",
    // label; the number of chips follows
    "Fun Money",
    // label: until the VIP time ends; "3 days and 5 h." follows
    "Time Left",
    "day",
    "days",
    // hours, short
    "h.",
    "min.",
    "From which country the user has registered.",
    "What language the user has chosen in the game.",
    "This icon indicates from which operating system or browser the user is playing.",
  ],
  Tournaments: [
    // name of a room
    "Tournaments",
    // narrow column, short
    "Tournament",
    // switch
    "Participate in tournament",
    "Your ranking in the tournament is (r) place by (p) participants.",
    "(p) users have participated in this tournament so far.",
    "Results of your participation in the tournament.",
    "From here you can restart your participation in the tournament.",
    "Your participation in this tournament is over.",
    "Do you want to start your participation in the tournament from the beginning?",
    "All recorded results in the current tournament will be deleted.",
    "This tournament is for VIP users only.",
    "To participate in tournaments you must be registered.",
  ],
  "For registered users or VIPs only": [
    "To play in this room you must log in with your username.",
    "To play in this room you must be a VIP user.",
    "In order to set a password in this room you must log in with your username.",
    "You must be a VIP user to set a password in this room.",
    "To disable or enable watching of your table in this room must log in with your username.",
    "To disable or enable watching of your table in this room must be a VIP user.",
    "In order to be able to write chat messages in this room you must log in with your username.",
    "You must be a VIP user to write chat messages in this room.",
    "In order to add friends you need to log in with your username.",
    "To be able to add users to Ignore List you must log in with your username.",
    "In order to be able to kick watchers from the table, you must log in with your username.",
    "In order to be able to kick watchers from the table, you must be a VIP user.",
    "In order to be able to stop the chat of watchers from the table, you must log in with your username.",
    "In order to be able to stop the chat of watchers from the table, you must be a VIP user.",
    "In order to be able to invite watchers, you must log in with your username.",
    "In order to be able to invite watchers, you must be a VIP user.",
  ],
  "Waiting for players, friends and ignored players": [
    "Please wait for another player to join",
    "Friends list",
    "Ignore Players",
    // button: to the list of friends or of ignored players
    "Add",
    "You can add up to 300 users.",
    "This user has already been added.",
  ],
  "Chat and watchers": [
    "Watchers",
    // tooltip: remove a watcher from the table
    "Kick",
    // tooltip: a watcher to a free seat
    "Invite",
    // tooltip: allow or forbid a watcher to write
    "Start/Stop Chat",
    // tooltip: about a watcher
    "Information",
    "Your chat is blocked!",
    "Unacceptable characters",
    "You can't kick VIP users.",
    "You must be a VIP user to kick user from the game.",
    "You must have a good reason to kick a user out of the game.",
    "Do you want to kick (username) from the game?",
    "Only the creator of the game can invite other users.",
    // chat line of an event: "Ann <Create a game: Belote 4 Players>"; so are the next five
    "Create a game",
    // "Ann <Connect to ...": a user joins a table
    "Connect to",
    // "Ann <Login>": a user has come
    "Login",
    // a user has left
    "Logout",
    "Begin Game",
    // a user looks on at a table
    "Watch Table",
  ],
  "Coming to a table and leaving it": [
    // the question reads: Would you like to replace the computer ( Computer2 ) with user Ann / Rating: 5?
    "Would you like to replace the computer",
    "with",
    // a name follows: "with user Ann", "user Ann is in the Ignore List!"
    "user",
    // a name stands before it
    "is in the Ignore List",
    "Do you want to add (username) to your ignore list",
    // the host refuses the asker
    "This user refused to join this play",
    "This user refused to join this play ",
    "You can't connect to this user",
    "Please wait for the next deal",
    "Please wait for the next game",
    // a name stands before it
    "has left the game",
  ],
  "Bids and suits": [
    // menu: show the bids; caption
    "Bidding",
    // bid, spoken aloud; so are the suits that follow
    "Pass",
    // one suit as a bid, or one card or trick: "1 Club"
    "Club",
    "Diamond",
    "Heart",
    "Spade",
    // bid
    "No Trump",
    // Belote bid: all trumps
    "Trumps",
    // Belote and Bridge bid
    "Double",
    // Belote and Bridge bid
    "Redouble",
    // after a number: "2 Clubs"
    "Clubs",
    "Diamonds",
    "Hearts",
    "Spades",
    // after a number: "3 No Trumps"
    "No Trumps",
    // title of the question which combinations to declare
    "Announcement",
  ],
  "Results in every game": [
    // menu and title: the score
    "Scoring",
    // in a line of results: Ann against Bob scoring : 151 - 90
    "scoring",
    // between names: Ann and Eve against Bob and Tom
    "against",
    "and",
    "The score is even",
    "The score is even. There will be one more deal.",
    // a number follows
    "Won Games",
    // a number follows
    "Lost Games",
    // over a sum of points
    "Total",
    // two names follow: the game is won by Ann and Eve
    "The game profit",
    // one name follows: the game is won by Ann
    "The game profit2",
  ],
  Belote: [
    // the game, and the king and queen of trumps as they are declared, spoken aloud
    "Belote",
    // after a number: "2 Belotes"
    "Belotes",
    // one side has taken every trick
    "Capot",
    // the side that played the contract has fewer points and loses them all
    "Inside",
    // after a number: points that hang until the next deal: "8 Drawn game"
    "Drawn game",
    // declaration: three cards in sequence, spoken aloud
    "Run of three",
    // after a number: "2 Run of threes"
    "Run of threes",
    // declaration, spoken aloud; also after a number: "2 Four of a kind"
    "Four of a kind",
    "2 Four of a kind",
    // declaration worth 20: "Twenty to K" is the sequence of three up to the king
    "Twenty",
    // declaration worth 50: "Fifty to K" is the sequence of four up to the king
    "Fifty",
    // declaration worth 100: "Hundred to K" is the sequence of five up to the king
    "Hundred",
    // declaration: "Four K" are the four kings
    "Four",
    // up to: see "Twenty"
    "to",
    "You can't end the game with capot.",
    // title: how a deal's points came about
    "Details",
  ],
  Santase: [
    // call: the trump nine for the open trump card, spoken aloud
    "Change",
    // points, after a number, as short as can be
    "p.",
  ],
  Bridge: [
    // "Contract: 4 Hearts said by Ann/Eve"; also ends "Bonus for made Small slam Contract"
    "Contract",
    // see "Contract"
    "said by",
    // "Ann/Eve Made 2 overtricks", "4 Hearts Made"
    "Made",
    // names stand before it
    "Made the contract",
    // names stand before it: "Ann/Eve Were set by 2 tricks"
    "Were set by",
    "overtrick",
    "overtricks",
    "trick",
    "tricks",
    // IMP scoring: the points that the hands should make; a number follows
    "Duty",
    // IMP scoring: what is written down: "Write: 3 Imps"
    "Write",
    "Imp",
    "Imps",
    // so are the next lines: reasons beside the points of a rubber
    "Rubber Bonus",
    // "Bonus for made doubled Contract"
    "Bonus for made",
    // "Bonus for defeating contract by 2 tricks ,vulnerable ,doubled"
    "Bonus for defeating contract by",
    // twelve tricks
    "Small slam",
    // all thirteen tricks
    "Giant slam",
    // for the high cards of a suit in one hand
    "Honour bonus",
    "vulnerable",
    "doubled",
    "redoubled",
    "Final Result",
    // column: who is vulnerable
    "Zone",
    "Current Result",
  ],
  Blato: [
    // after a number, the length of a match: "9 Round"
    "Round",
    // the length of a match
    "To 21 Points",
    // after a number, the tricks that a player has to take: "8 Hands"
    "Hands",
    // "Ann draw from you: 2 Clubs 1 Heart"
    "draw from you",
    // title: which cards to take from the others
    "Drawing of a cards",
  ],
  Backgammon: [
    // button
    "I give up",
    "Are you sure you want to surrender?",
    "User (username) surrendered.",
    "You cannot use this button because the (username) is playing with an older version of the game.",
    // Tap a checker, then the place marked with an arrow, or tap it twice; if both dice can be played, the larger one goes first
    "backgammon-help",
  ],
  Countries: [
    "Bulgaria",
    "United Kingdom",
    "United States",
    "France",
    "Spain",
    "Turkey",
    "Italy",
    "Germany",
    "Russian Federation",
    "Canada",
    "Scotland",
    "Hungary",
    "Greece",
    "Poland",
    "Sweden",
    "Macedonia",
    "Belgium",
    "Croatia",
    "Netherlands",
    "Austria",
    "Israel",
    "Saudi Arabia",
    "Romania",
    "Japan",
  ],
  Languages: [
    // as the language of a player; so are those that follow
    "Arabic",
    "Bulgarian",
    "Croatian",
    "Czech",
    "Danish",
    "Dutch",
    "English",
    "French",
    "German",
    "Greek",
    "Hebrew",
    "Hungarian",
    "Italian",
    "Italien",
    "Japanese",
    "Macedonian",
    "Polish",
    "Portuguese",
    "Romanian",
    "Russian",
    "Serbian",
    "Slovenian",
    "Spanish",
    "Swedish",
    "Turkish",
  ],
  Monopoly: [
    "Owner",
    "Price",
    "Price of shop",
    "Current income",
    "Basic income",
    "Trade center",
    // a house on a street; "Supermarket" is the hotel
    "Shop",
    "The shop",
    "Shops",
    "Supermarket",
    // a field of the board
    "Cash-desk",
    // all that a player owns
    "Capital",
    // a field: newspaper stand
    "Press",
    "Copy center",
    "Bookshop",
    "Railway station",
    "Cafe",
    // a field: draw a card
    "Fortune Slip",
    "Lunch room",
    "Power station",
    "Bar",
    "Restaurant",
    "Tax",
    "west",
    "north",
    "south",
    "east",
    "Swimming pool",
    "Sauna",
    "Casino",
    "Holiday home",
    "Motel",
    "Hotel",
    "Solarium",
    "Beauty parlor",
    "Water works",
    "Motor-cycle truck",
    "Showroom",
    "Airport",
    // a field: money is changed there
    "Change bureau",
    "Bussines center",
    "Do you want to buy (m)",
    "Parking",
    "Fitness",
    "Jail",
    "Railway stations",
    "Mortgage",
    // pay back a mortgage
    "Buy Off",
    "Sell",
    "You haven't got enought money to buy (m)",
    "Do you want to build a Shop at (m)",
    "Do you want to build Supermarket at (m)",
    "You have no enough money to build a Shop at (m)",
    "You have no enough money to build a Supermarket at (m)",
    // a price follows; so it does in the like questions
    "Do you want to sell a Shop from (m) for",
    "Do you want to replace Supermarket with 4 Shops at (m) for",
    "Buy",
    "(r) paid you tax for staying at (m)",
    "Do you want to mortgage (m) for",
    "Rebuy",
    "Do you want to rebuy (m) for",
    "You have no enough money to rebuy (m)",
    "You have recieved Start Bonus ",
    "Please select object which you want to replace for (place)(m)!",
    "Mortgaged",
    "You did paid tax to (r) for staying at (m)",
    // button: an offer
    "Make",
    "Make Offer to (player) for (place)(m) \n (money)",
    "(player) accept your offer for (place)(m)",
    "(player) refused your offer for (place)(m)",
    "Accept",
    "Refuse",
    "You have no enough money to make offer for (place)(m)",
    "Do you want to sell (m)(mo) for",
    "You had parked incorrectly. You paid tax",
    "You don't have enough money to pay your guaranty.",
    "Do you want to pay (m) your guaranty to go out of Jail?",
    "Do you want to use your card for going out of Jail?",
    "(player2) accept your offer for change to (place1)(m1) (place2)(m2)",
    // kind of luck, in place of (w): "You had (w) luck you won"
    "terrible",
    "good",
    "bad",
    "(player) want to buy (place)(m) for (money)",
    "(player2) refused your offer for change of (place1)(m1) (place2)(m2)",
    "Pay",
    // button: a card of luck
    "Take",
    // fine, or another card
    "Pay (r1) or take another luck!",
    "You won card for going out of Jail",
    "You have made a reconstruction!You have paid (r1) for each shop and (r2) for each supermarket. You paid:(r3)",
    "Go to Start.",
    "You have unpaid tax duty.You are going to the Jail!",
    "You made donation to a hospital (r)!",
    "You are going to the sauna to lose some weight! You are receiving Start Bonus!",
    "You have a birthday!Each player make's you a gift of (r1).You won (r2)",
    "You won a prize for a businessman of the year.You won (r).",
    "You paid tax of (p)% of your cash ",
    "You paid tax of (p)% of your capital ",
    "You won from the LOTTO (r)!",
    "Water station",
    "Power & Water stations",
    "Water & Power stations",
    "Don't Park Here",
    "You had (w) luck you won",
    "You had (w) luck you lose",
    "great",
    "You are parking here. \n You are missing one turn!",
    "You go to Jail for (m) (r) !",
    // after a number: one turn is missed
    "turn",
    "turns",
    "Make Offer to (player2) for changin of (place1)(m1) (end1)(money1) for (place2)(m2) (end2)(money2).",
    "(player2) makes you an offer to change (place1)(m1) (end1)(money1) for (place2)(m2) (end2)(money2).",
    "You bought diamond nackless to your girlfriend! You paid:(r)",
    "You had lost a poker game with the other players.You paid (pp) of your cash to each one of them.You paid : (r)",
    "You won at poker game (r) from (pl)",
    "You have made a good deal! You did increase your capital with (pp).You won (r)",
    "You recieved (r) from your uncle's will!",
    "You make a birthdaygift to (pl) of (r)!",
    "You missed your train station and now you are going to Rail Station East.",
    // a name stands before it
    "had bankrupt",
    "You had bankrupt",
    "You have debts to pay off!\nYou can't throw dice!",
  ],
  OKEY: [
    "Open Tiles",
    "Tiles",
    // the tile beside the open one, worth a point when shown
    "You have a SHOW. Will you Display It?",
    // the tile that ends the game
    "Closing Tile",
    "You displayed a SHOW \n Points of other players are reduced by 1",
    "A SHOW was displayed by (username). Your points are reduced by 1",
    "You finnished the game normally \n Points of other players are reduced by 2",
    "You finnished the game normally with OKAY \n Points of other players are reduced by 4",
    "You finnished the game with doubles \n Points of other players are reduced by 8",
    "You finnished the game with doubles with OKAY \n Points of other players are reduced by 12",
    // all tiles of one colour
    "You finnished the game with arranged \n Points of other players are reduced by 16",
    "You finnished the game with arranged with OKAY \n Points of other players are reduced by 20",
    "(username) finnished the game normally \n Your points are reduced by 2",
    "(username) finnished the game normally with OKAY \n Your points reduced by 4",
    "(username) finnished the game with doubles \n Your points reduced by 8",
    "(username) finnished the game with doubles with OKAY \n Your points are reduced by 12",
    "(username) finnished the game with arranged \n Your points are reduced by 16",
    "(username) finnished the game with arranged with OKAY \n Your points are reduced by 20",
    "The Tiles Finished! \n Your Points are reduced by 1.",
    "Open Tile",
  ],
  "Poker and other games with bets": [
    "Svara",
    "Black Jack",
    // the stake
    "Bet",
    "Bet for advanced. Playing with this bet has a 0.2% commission on the casino winnings.",
    "Bet for advanced. Playing with this bet has a (percent)% commission on the casino winnings.",
    "This position is busy. Choose another.",
    "Please wait for the game beginning.",
    "You have no enough money.",
    "This place is occupied. Choose another.",
    // "Buy In" is a button in English
    "Please press Buy In and wait for the start of the game.",
    "You have no enough fun money",
    // title or button
    "Next deal",
    "You win",
    "You lose",
    "Do you want to start another game?",
  ],
  "Further options": [
    "Animation Speed",
    "Change animation speed",
    "Background",
    "Color",
    "Colors",
    // of the window
    "Frame",
    "Change Screen Size",
    "Screen",
    "Screen size",
    "Screen details",
    "Only the game table",
    "Table plus additional details",
    "Sound Off",
    "Sound On",
    "Stereo",
    // of the cards
    "Speed",
    "Bidding Time",
    "Card gathering time",
    "Card release time",
    // seconds, short
    "sec",
    "Time",
    "Two",
    "Three",
    "Max.",
    "Min.",
    "Number of Players",
    "Players Names",
  ],
  "Single words": [
    // button: log in
    "Connect",
    "CreateGame",
    "Exit Game",
    "Delete Statistic",
    "Network Game",
    "Select a Game",
    "Type of game",
    "Game Number",
    "Player info",
    "Game info",
    "Server",
    "Table",
    "Filter",
    "Send",
    "players",
    // a player who is away
    "Missing",
    "Friends",
    "All",
    "with1",
  ],
  "Site and downloads": [
    // the author's name follows
    "A game of",
    "About the Author",
    "About The Game",
    "Author",
    "Forum",
    "Instructions",
    "Rules",
    "Visit",
    "Get More",
    // an address follows
    "Download this file from",
    "Download",
    "file",
    "New Version",
    // the site's address follows
    "To get the last version of the game, go to",
    "Automatic Update Error. Please download the latest version of the game from the site.",
    "To play (game) you need to install 'Kelvaris Games' on your computer. Do you want to install 'Kelvaris Games'?",
    "There is a newer version of Kelvaris Games: (ver). Do you want to install it?",
    // the same with the address
    "Title2",
  ],
  "Further texts of the account": [
    "Registration",
    "Online Registration",
    "The registration is completely free of charge.",
    "First Name",
    "Last Name",
    "Please enter a first name",
    "Please enter a last name",
    "Names are optional fields",
    "Please enter a valid email address",
    "The username can be up to 10 characters long. May contain only the following characters: A-Z, a-z, 0-9, -, _",
    "Please repeat the password",
    "Forgot your password",
    "Old Password",
    "New Password",
    "You have retyped the new password incorrectly!",
    "The change is succesful!",
    "Please agree to the terms and conditions",
    "Please agree to the rules and conditions",
    "Vip User",
    "You must be a VIP user to use this functionality!",
    "Your username is blocked!",
    "Your username is being used on another computer!",
    "You may not use one PC at the same time to play with two usernames!",
  ],
  "Further notices of tables and rooms": [
    // a name follows, then "is lost. You have to restart the game."
    "The connection with",
    "is lost. You have to restart the game.",
    "You have to restart the game",
    "No connection with any player",
    "The game is already running",
    // the time for a move is up
    "The time is off",
    "Would you like the computer to replace him?",
    "Do you want to add this user to your ignore list",
    "Invalid Table Password!",
    "Table password",
    "You can not watch this table!",
    "You are on the list of ignored players of any of the users in this game.",
    "The table is locked.",
    "The table is unlocked.",
    "Only when you create a game can you lock the table.",
    "Watchers are allowed to enter.",
    "Watchers are not allowed to enter.",
    "Only when you create a game can you disable the entry of watchers.",
    "You must be a VIP user to use the chat icons in this room.",
    "In order to use the chat icons in this room, you must log in with your username.",
    "You are currently participating in an online tournament. Click to open the ranking.",
    "Play for free",
    "Only for vip Players",
    "Games with bet",
  ],
  "Further texts of the games": [
    // a name follows
    "declared by",
    // a name stands before it
    "lose the game",
    // kind of a game
    "Normal",
    "Tabla - Normal",
    "Tapa",
    "Select a color",
    "Select a player",
    "Giant Slam Bonus",
    "Small Slam Bonus",
    // of a bid
    "level",
    // in Bridge
    "Rubber",
  ],
} as const;

type CatalogueKey = (typeof catalogue)[keyof typeof catalogue][number];

/** Keys that most tables hold, and the tables that lack them: there they show as written. */
interface LackedBy {
  "(username) invites you. Do you want to enter into this game?": "Croatian";
  User: "French" | "Polish" | "Romanian" | "Russian" | "Turkish" | "Ukrainian";
  Type: "Croatian";
  "(p) users have participated in this tournament so far.":
    | "French"
    | "Polish"
    | "Romanian"
    | "Russian"
    | "Turkish"
    | "Ukrainian";
  "This user refused to join this play": "Croatian" | "Czech" | "Danish" | "Hungarian";
  Imps: "German";
  Round: "Croatian";
  "To 21 Points": "Croatian";
  "backgammon-help": "French" | "Polish" | "Romanian" | "Russian" | "Turkish";
  Shops: "Croatian" | "Polish";
  "This place is occupied. Choose another.": "Croatian";
  "Please press Buy In and wait for the start of the game.": "Croatian";
  "You have no enough fun money": "Croatian";
  "Next deal": "Croatian";
  "Please agree to the terms and conditions": "Ukrainian";
  "The time is off":
    | "Arabic"
    | "Bulgarian"
    | "Croatian"
    | "Czech"
    | "Danish"
    | "Dutch"
    | "French"
    | "German"
    | "Greek"
    | "Hungarian"
    | "Italian";
  Normal: "Croatian" | "Polish" | "Romanian";
  "Giant Slam Bonus": "Croatian";
  "Small Slam Bonus": "Croatian";
}

/** Keys that only these tables hold. */
interface HeldBy {
  "(username) invites you. Do you want to enter into this game? ": "Croatian" | "German";
  "This user refused to join this play ":
    | "Croatian"
    | "Czech"
    | "Danish"
    | "Dutch"
    | "Greek"
    | "Hungarian"
    | "Italian";
  Italien: "French";
  "The shop": "Croatian" | "Polish" | "Spanish" | "Turkish";
  "Bet for advanced. Playing with this bet has a 0.2% commission on the casino winnings.": "Turkish";
  "This position is busy. Choose another.": "Croatian" | "Polish" | "Romanian" | "Spanish" | "Turkish";
  "Please wait for the game beginning.": "Croatian" | "Polish" | "Romanian" | "Spanish" | "Turkish";
  "You have no enough money.": "Croatian" | "Polish" | "Romanian" | "Spanish" | "Turkish";
  "Please agree to the rules and conditions": "Ukrainian";
  "Tabla - Normal": "Turkish";
  Tapa: "Turkish";
}

type Lacked<Name> = { [Key in keyof LackedBy]: Name extends LackedBy[Key] ? Key : never }[keyof LackedBy];
type Foreign<Name> = { [Key in keyof HeldBy]: Name extends HeldBy[Key] ? never : Key }[keyof HeldBy];

/** The texts of one language; "{site}" in a text stands for the address of the game's site. */
export type Texts<Name extends LanguageName> = Readonly<
  Record<Exclude<CatalogueKey, Lacked<Name> | Foreign<Name>>, string>
>;
