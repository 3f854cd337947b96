import { Pressable, View } from "react-native";
import { MaterialCommunityIcons } from "../../platform/icons";
import { Translation } from "../../translations/Translation.ts";
import type { DlgOnline } from "../DlgOnline.ts";
import type { UserDetails } from "../../framework/UserDirectory.ts";
import { Card, CardLine, CardSide, CardText, Portrait } from "./Card.tsx";
import { colors } from "./looks.ts";
import { PagePicture, SmallPicture } from "./SmallPicture.tsx";
import { isUserPicture } from "../../framework/pictureAddress.ts";
import { onlinePage, ratingPage, resultsPage, userPage } from "../../framework/sitePages.ts";

/** Who he is, for the title of his page. */
function describe({ user, city, age, sex, description }: UserDetails): string {
  const facts = [
    ["City", city],
    ["Age", age === "0" ? "-" : age],
    ["Sex", sex === "1" ? Translation.t("Man") : sex === "2" ? Translation.t("Woman") : "-"],
  ];
  const known = facts.filter(([, value]) => value !== "-");
  const text = [user, ...known.map(([label, value]) => `${Translation.t(label)}-${value}`)].join(", ");
  return description === "-" ? text : `${text}. ${description}`;
}

/** A player of the selected table; arrows lead to the others. */
export function PlayerCardView({ lobby }: { lobby: DlgOnline }) {
  const { card, sel_online } = lobby;
  const { details, sel_player } = card;
  const people = Number(lobby.Select[1].split("/")[0]);
  const line = (label: string, value = ""): string => `${Translation.t(label)}: ${value}`;
  return (
    <Card title={sel_player}>
      <View style={{ flexDirection: "row", alignItems: "center" }}>
        <CardSide>
          {card.show_player > 1 && <Arrow name="skip-previous" onPress={() => card.OnButtonPrev()} />}
          {details && (
            <>
              <SmallPicture image={`online/vip/${encodeURIComponent(details.level)}.png`} />
              <PagePicture
                lobby={lobby}
                image="online/stat.gif"
                page={resultsPage(sel_player, sel_online)}
                title="Statistics from the played games."
              />
              <PagePicture
                lobby={lobby}
                image={`online/os/${encodeURIComponent(details.os)}.png`}
                page={onlinePage("game_number", details.os)}
                title="This icon indicates from which operating system or browser the user is playing."
              />
            </>
          )}
        </CardSide>
        <Portrait
          address={details && isUserPicture(details.image) ? details.image : ""}
          sex={details?.sex}
          label={sel_player}
          onPress={() => lobby.openPage(userPage(sel_player), details ? describe(details) : "")}
        />
        <CardSide>
          {card.show_player < people && <Arrow name="skip-next" onPress={() => card.OnButtonNext()} />}
        </CardSide>
      </View>
      <CardLine>
        <PagePicture
          lobby={lobby}
          image="online/rating.gif"
          page={ratingPage(sel_online)}
          title="Monthly rating ranking."
        />
        <CardText>{line("Rating", details?.rating)}</CardText>
      </CardLine>
      <CardLine>
        <SmallPicture image="online/money.gif" />
        <CardText>{line("Fun Money", details?.chips)}</CardText>
      </CardLine>
      <CardLine>
        <PagePicture
          lobby={lobby}
          image="online/language.gif"
          page={onlinePage("language=", details?.language ?? "-")}
          title="What language the user has chosen in the game."
        />
        <CardText>{line("Language", details && Translation.t(details.language))}</CardText>
      </CardLine>
      <CardLine>
        {details && details.country !== "-" && (
          <PagePicture
            lobby={lobby}
            image={`flags/${encodeURIComponent(details.country)}.gif`}
            page={onlinePage("country=", details.country)}
            title="From which country the user has registered."
            width={21}
            height={14}
          />
        )}
        <CardText>{line("Country", details && Translation.t(details.country))}</CardText>
      </CardLine>
    </Card>
  );
}

const Arrow = ({ name, onPress }: { name: "skip-previous" | "skip-next"; onPress: () => void }) => (
  <Pressable accessibilityRole="button" accessibilityLabel={name} hitSlop={6} onPress={onPress}>
    <MaterialCommunityIcons name={name} size={30} color={colors.head} />
  </Pressable>
);
