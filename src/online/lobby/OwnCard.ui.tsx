import { Pressable, View } from "react-native";
import { useDrawable } from "../../framework/useDrawable.ts";
import { Translation } from "../../translations/Translation.ts";
import type { DlgOnline } from "../DlgOnline.ts";
import { Card, CardLine, CardSide, CardText, Portrait } from "./Card.tsx";
import { vipTimeText } from "./OwnAccount.ts";
import { PagePicture, PictureButton, SmallPicture } from "./SmallPicture.tsx";
import { ratingPage, resultsPage, userPage } from "../../framework/sitePages.ts";

/** The user himself, and what he can do with his account. */
export function OwnCard({ lobby }: { lobby: DlgOnline }) {
  const { account, isGuest, sel_online, tournament, username, user_pic } = lobby;
  useDrawable(account);
  const { rating, chips, time_left } = account;
  return (
    <Card title={username}>
      <View style={{ flexDirection: "row", alignItems: "center" }}>
        <CardSide>
          {tournament.ShowUserTournamentResultsPic() && (
            <PictureButton
              image="online/Rooms/Tournaments.gif"
              label="Results of your participation in the tournament."
              onPress={() => tournament.openTournamentResults()}
            />
          )}
          {tournament.showRestartTournamentImage() && (
            <PictureButton
              image="online/restart_tournament.gif"
              label="From here you can restart your participation in the tournament."
              onPress={() => tournament.RestartTournament()}
            />
          )}
          {tournament.ShowUserTournamentResultsPic() && (
            <Pressable
              accessibilityRole="button"
              onPress={() => lobby.openPage(tournament.page, tournament.rankInWords)}
            >
              {/* Beside the picture there is no room for a long one: it breaks here. */}
              <CardText>{tournament.rank.replace("/", "/\u200B")}</CardText>
            </Pressable>
          )}
        </CardSide>
        <Portrait
          address={user_pic}
          label="My Details"
          onPress={() => lobby.openPage(userPage(username), "My Details")}
        />
        <CardSide>
          {!isGuest && (
            <>
              <PictureButton
                image="online/edit_profile.gif"
                label="Edit Profile."
                onPress={() => account.openProfile()}
              />
              <PictureButton
                image="online/delete.gif"
                label="Delete Profile"
                onPress={() => account.deleteProfile()}
              />
            </>
          )}
        </CardSide>
      </View>
      <CardLine>
        <PagePicture
          lobby={lobby}
          image="online/rating.gif"
          page={ratingPage(sel_online)}
          title="Monthly rating ranking."
        />
        <CardText>{rating && `${Translation.t("Rating")}: ${rating}`}</CardText>
      </CardLine>
      <CardLine>
        <SmallPicture image={`online/vip/${time_left ? "VIP" : "NOVIP"}.png`} />
        {account.ShowAddPic() && (
          <PictureButton
            image="online/add.gif"
            label="Add 30 days VIP to your account."
            onPress={() => account.Add30DaysVip()}
          />
        )}
        <CardText>{time_left === undefined ? "" : vipTimeText(time_left)}</CardText>
      </CardLine>
      <CardLine>
        <SmallPicture image="online/money.gif" />
        <CardText>{chips && `${Translation.t("Fun Money")}: ${chips}`}</CardText>
      </CardLine>
      <CardLine>
        <PagePicture
          lobby={lobby}
          image="online/stat.gif"
          page={resultsPage(username, sel_online)}
          title="Statistics from the played games."
        />
        <PictureButton
          image="online/delete.gif"
          label="Delete all your scores for this game."
          onPress={() => account.DeleteUserResultsForGame()}
        />
      </CardLine>
    </Card>
  );
}
