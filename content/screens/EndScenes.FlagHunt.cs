/*
 * Builds the pages that follow a flag hunt, on the same sheet as the ordinary endings and with
 * their helpers: Celebration for a win, Defeat and Reason for a loss. A page of records and the
 * badge collection come on top of these. The finished screens go into fields of the
 * LevelFailCompleteUIHandler, and the buttons call either that handler or the end script of their
 * own screen.
 */
using Content.FlagHunt;
using Content.Menus;

namespace Content.Screens;

/// The screens at the end of a flag hunt.
static partial class EndScenes
{
    static void AddFlagHunt(SceneObject sheet, LevelFailCompleteUIHandler decides, Ways ways)
    {
        var records = sheet.Dialog("Records", "Your records", 860, 640, Tone.Sky);
        decides.leaderBoard = records.Screen;
        decides.badgeCollection = FlagHuntScreens.Collection(sheet);
        decides.badgeCollection.Get<Canvas>()!.Order = (int)SheetLayer.Question;

        var (screen, end, page, _) = Celebration(sheet, "Hunt over", "What a hunt!", MenuStickers.Flag, ways);
        decides.eventsBasedLevelCompleteScreen = screen;
        end.totalPlacedFlags = Result(page, "Flags brought home", 96);
        end.gadgetsUsed = Result(page, "Power-ups used", 38);
        end.totalRetries = Result(page, "Times caught", -20);
        // The four rows are 58 apart. This last one is 56 high and ends at -106, and the prizes,
        // 110 high around -176, begin at -121.
        end.bestScore = Result(page, "Score", -78);
        end.bestScore.Color = Tone.Tomato.Lip;
        var purse = Prizes(page, -176);
        purse.Show("Ticket", FlagHuntLooks.Ticket, -220, 4, 100, 100);
        end.rewardTickets = purse.Word("0", Tone.Sky, 64, -100, 4, 130, 90);
        purse.Add(new TicketCounter { scoreText = end.rewardTickets, countUpSound = purse.Source("counter") });
        purse.Show("Coin", Stickers.Coin, 70, 4, 100, 100);
        end.rewardTxt = purse.Word("0", Tone.Honey, 64, 190, 4, 150, 90);

        Call home = Call.To(end, e => e.OnHomePressed()),
            again = Call.To(end, e => e.OnEventsReplayPressed());
        end.lowerBtns.Sign("Home", "home", Tone.Plum, -330, 0, 132, Key.H, home);
        end.lowerBtns.Button("Badges", Tone.Sky, -90, 0, 280, 132, Key.B, Call.To(decides, d => d.OpenBadgeCollectionPanel()));
        end.lowerBtns.Button("Next", Tone.Honey, 240, 0, 310, 132, Key.Enter, Call.To(decides, d => d.nextButtonClickForScorering()));

        records.Page.Add(
            new HuntRecords
            {
                Score = Result(records.Page, "This hunt", 116),
                Best = Result(records.Page, "Your best hunt", 58),
                Flags = Result(records.Page, "Flags in all", 0),
                Badges = Result(records.Page, "Badges", -58),
            }
        );
        // The records page has no end script, so its buttons borrow the two calls to the script of
        // the winning screen. That is why they are added only after Celebration has run.
        records.Page.Sign("Home", "home", Tone.Plum, -250, -204, 124, Key.Escape, home);
        records.Page.Button("Hunt again", Tone.Honey, 90, -204, 460, 124, Key.Enter, again);

        var (lost, fail) = Defeat(sheet, "Hunt lost", ways);
        // With a name as the last argument, Reason adds no LevelTitle and gives TellsWhy only the
        // advice.
        Reason(lost, "Busted!", "She has you, and all of your flags.", "The flag hunt");
        lost.Button("Hunt again", Tone.Honey, -370, -384, 560, 136, Key.Enter, Call.To(fail, e => e.OnEventRetryPressed()));
        decides.eventsBasedLevelFailScreen = lost;
    }
}
