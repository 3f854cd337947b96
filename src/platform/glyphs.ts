// Written by dev/assets/icon-fonts.ts.
export const glyphs = {
  AntDesign: {
    setting: 62727,
  },
  FontAwesome5: {
    "user-friends": 62720,
    "user-slash": 62726,
  },
  Foundation: {
    results: 61863,
  },
  Ionicons: {
    "stats-chart": 62875,
  },
  MaterialCommunityIcons: {
    account: 983044,
    "account-minus": 983053,
    "account-plus": 983060,
    "arrow-left-circle-outline": 986334,
    "cards-playing-outline": 984634,
    chat: 985977,
    "chat-remove": 988177,
    check: 983340,
    close: 983382,
    "close-circle-outline": 983386,
    email: 983534,
    eye: 983560,
    "eye-off": 983561,
    "help-circle": 983767,
    "help-circle-outline": 984613,
    history: 983770,
    human: 983782,
    "information-outline": 983805,
    lock: 983870,
    "lock-open-variant-outline": 987079,
    "lock-outline": 983873,
    "skip-next": 984237,
    "skip-previous": 984238,
    "volume-high": 984446,
    "volume-mute": 984927,
  },
};
