/*
 * Sets up a level in which three padlock keys lead to three cupboards, one of which holds the key
 * to the guest room, where a picture lies in a bedside table. Build ties each hiding place to its
 * furniture by index, so the arrays must keep the same order. Hanging the picture calls a redirect
 * point that brings her into the hall, and her arrival wins the level with the film from Floods.
 * The portrait on the wall is the same object that the film later shrinks and puts beside her.
 */
using Content.Gags;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.Searching;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He hangs a picture of her as a child, with braces and a dunce's cap, in the hall. She had locked it away.</summary>
static class LittleVorla
{
    static readonly Spot wall = On("hall/housepicture").Shifted(0.1, 0, -0.03),
        stopped = On(8.8, 0, 20.4, 140);

    /// <summary>
    /// The floating ring and the last close-up are measured from this spot, so they move along with
    /// it. The water is not, as it covers the hall from its own origin.
    /// </summary>
    public static readonly Spot Sits = On(9.05, 0, 20.1, 245);

    /// <summary>
    /// Each table is matched by index with a place for the picture, and each cupboard becomes a
    /// place for the key. The first of each is also where the item itself is set down.
    /// </summary>
    static readonly Spot[] tables = ["guestroom/sidetable1", "guestroom/sidetable2", "guestroom/sidetable3"],
        cupboards = ["bedroom/closet0", "landing/closet1", "dressingroom/closet2"];

    [Template("Levels/Ep2Lvl4Childhood")]
    static SceneObject Build()
    {
        // Lifted 0.16 from the floor and moved 0.45 along, so that the key lies within the
        // cupboard and not at its origin.
        Spot[] inCupboards = [.. cupboards.Select(cupboard => cupboard.Floor.Shifted(0, 0.16, 0.45))];
        var key = Item(GOLDENKEY, inCupboards[0]);
        var keyPlaces = PlacesOf(key, inCupboards);
        // Each place gets its own ShutIn, all pointing at the one key. Get must find an
        // ItemCollection on it, as the ! only quiets the compiler.
        foreach (var place in keyPlaces)
            place.Add(new ShutIn { Item = key.Get<ItemCollection>()! });
        var unlocked = LockedRoom(Door.GuestRoom, keyPlaces);

        var picture = Item(PICTURE, tables[0].Floor.Shifted(0, 0.05, 0.3)).Hidden();
        var places = PlacesOf(picture, [.. tables.Select(table => table.Floor.Shifted(0, 0.05, 0.3))]);
        // SideTable needs the place that belongs to its own table, because that place tells the
        // table whether it may open.
        var searched = tables.Select((table, i) => SideTable(table, places[i], picture, unlocked)).ToArray();

        // A dead end to try: it belongs to no step, and nothing waits for it.
        var wardrobe = Tap<LockedDoor>("Try the wardrobe", On("guestroom/wardrobe").Shifted(0, 1, 0.7), near: 0.7).Sounds("door_locked");

        var hung = Prop(LittleVorlaArt.Portrait, wall);
        var comes = SheComes(On(8.3, 0, 21.6, 180), Enemy_States.SadToWatchTV).Wins(Floods(hung));
        // Links the picture to her arrival. Hanging it calls ShowRedirectPoint with identity A,
        // and the entry with that same identity leads to comes after a wait of 1. If the two
        // identities differ, the picture hangs but she isn't sent for.
        var calls = new SceneObject("Calls").Add(
            new RedirectPointsManager
            {
                redirectPoints =
                [
                    new()
                    {
                        redirectPointIdentity = SubIdentity.A,
                        redirectPoint = comes.It,
                        waitTime = 1,
                    },
                ],
            }
        );
        // The old picture goes as the new one appears, since both hang at nearly the same spot.
        // The call that brings her comes from here too.
        var shown = Target("A place for all to see", wall.Ahead(0.1), size: (1.1, 0.9, 0.2))
            .Wants(PICTURE)
            .Then(hung, Without("HousePicture"), Calling("Hung", Call.To(calls, c => c.ShowRedirectPoint((int)SubIdentity.A))))
            .Sounds("frame");

        return Level(
            "Ep2Lvl4Childhood",
            playerAt: Start.BackGarden,
            herDay: [Does(SitAndReadNewspaper5).At(On("study/armchair").Floor.Ahead(0.4)).For(170), DoExercise1],
            glimpse: tables[1].Around(0.5),
            comesLookingAfter: 180,
            locks:
            [
                Locked(Closet.Bedroom, doorKeyColor.RED),
                Locked(Closet.Landing, doorKeyColor.GREEN),
                Locked(Closet.DressingRoom, doorKeyColor.BLUE),
            ],
            steps:
            [
                new(
                    "Take the red key by the flower pot",
                    "the front garden, beside the front door",
                    Fetched(REDDOORKEY, LyingAbout.RedKey)
                ),
                new(
                    "Take the green key from the vegetable bed",
                    "the side garden, by the scarecrow",
                    Fetched(GREENDOORKEY, LyingAbout.GreenKey)
                ),
                new("Take the blue key from the carport", "the carport, on the shelf", Fetched(BLUEDOORKEY, "drive/shelf")),
                new("Find the key in the cupboards", "her bedroom, the landing or the dressing room", key)
                {
                    Until = unlocked,
                    IsInManyRooms = true,
                },
                new("Open the guest room", "the landing, opposite her bedroom", unlocked),
                new("Search the guest room", "the guest room, in a bedside table", picture),
                new("Hang the picture in the hall", "the hall, beside the kitchen door", shown),
                TakesCover,
            ],
            parts: [Group("In one of them", default, places).With(new EnableRandomObjects { AllObjects = places }), wardrobe, .. searched]
        );

        // The golden key opens everything, so a player who has it needs no other key.
        Deed Fetched(ItemName padlockKey, Spot lies)
        {
            var fetched = new Deed(lies.Put(new($"Where {padlockKey} lies")));
            fetched.Done.Add(new FootManagerCallings { onEnable = true });
            // Both watchers mark the same Done, so either key is enough. Someone who finds the
            // golden key after the red one has the green and blue steps settled as well.
            foreach (var carried in new[] { padlockKey, GOLDENKEY })
                fetched.Object.Add(new OnceCarried { item = carried, mark = fetched.Done });
            return fetched;
        }
    }

    /// <summary>All three bedside tables rattle when he tries their doors, but only the one that holds the picture opens.</summary>
    static SceneObject SideTable(Spot table, SceneObject pictureIsHere, SceneObject picture, Deed unlocked)
    {
        // The door becomes a part of the table below, so this position counts from the table and
        // not from the room.
        var door = Prop(LittleVorlaArt.TableDoor, (0.21, 0, 0.2));
        var tried = Tap<sideTable>("Try the bedside table", table.Up(0.3), near: 1.15);
        tried.It.door = door;
        tried.It.pics = picture;
        tried.Sounds("door_locked").After(unlocked);
        // All tables know the picture, but targetChokey is set when this table's own place is
        // switched on. The random choice of a place thereby also chooses the table that opens.
        pictureIsHere.Add(new EnableDisableInvoke { onEnable = new(Call.Set(tried.It, s => s.targetChokey, true)) });
        return Prop(LittleVorlaArt.TableHole, table.Floor).With(door);
    }

    /// <summary>She recognises herself in the picture, and cries until the hall is under water.</summary>
    static Reel Floods(SceneObject hung)
    {
        // She is sitting, so the water comes up to her belt.
        const double Deep = 0.31,
            Afloat = Deep + 0.04;
        // It rises to Deep between 4.6 and 5.3, well before the ring comes into view at 6.45.
        var flood = Prop(LittleVorlaArt.Flood).Hidden();
        // The child makes the best of the flood, and goes for a swim.
        var bather = TheChild(On(0, -0.46, 0, -80)).Shown();
        // The child is part of the ring, so he sits 0.46 below its origin and drifts along with
        // it. He is marked as shown already, and showing the ring is then enough to reveal both.
        var ring = Group("Swimming ring", Sits.Shifted(-1.9, Afloat, 1).Turned(90), Prop(LittleVorlaArt.SwimmingRing), bather).Hidden();
        // One effect used twice: she wears it from 4.4, loses it at 6.4 for a smaller flow of
        // tears, and wears it again at 7.6.
        var fountains = Effect(Trace.Tears, default, 1.9);
        // The time in each cue counts, not its place in the list, so 6.45 can stand above 5.2. At
        // 6.4 the portrait leaves the wall at half size and hangs on her, and her right hand
        // reaches for it in the same instant. Those cues belong together.
        return Film(
            8.4,
            At(0, Wide(hung).From(65, above: 2), Walks(stopped, 1.1, "stroll"), Says("vorla_hum_2")),
            At(1.1, Turns(140), Plays("shocked"), Says("vorla_gasp")),
            At(1.6, Insert(hung).From(-12, above: 0), Hear("kid_laugh"), Hear("school_bell", 0.4)),
            At(3, Stands(Sits), Plays("little_trembles"), Medium(hung).From(15, above: 0).Room(0.9), Hear("vorla_brr")),
            At(4.4, Plays("little_bawls"), Hear("thud_body"), Shake(), Hear("vorla_sob"), Wears(fountains)),
            At(4.6, Medium(hung).From(-8, above: 5).Room(0.92), Hear("shower")),
            At(4.6, Show(flood), Moves(flood, On(0, Deep, 0), 0.7)),
            At(
                6.45,
                Plays("child_laugh").By(bather),
                Show(ring),
                Moves(ring, Sits.Shifted(-1.3, Afloat, 0.2), 0.5),
                Wobbles(ring, 0.03, 2.2, 1.5)
            ),
            At(5.2, Stands(Sits.Up(-0.12))),
            At(6.2, Stands(Sits), Plays("little_hugs")),
            // She puts an arm round the picture of herself as a child, which keeps grinning.
            At(6.4, Hide(fountains), Wears(Trace.Tears, 0.6), Grows(hung, 0.5, 0)),
            At(6.4, Hangs(hung, Actor, (0.6, 0.72, 0.12)), Hear("vorla_sob")),
            At(6.4, Reaches(Bone.RightHand, hung, 0, (-0.5, -0.1, 0.05))),
            At(6.4, CloseUp(hung, Sits.Shifted(-1.25, 0.72, 0.2).Around(0.52)).From(6, above: 7).Room(0.95)),
            At(7, HearChild("giggle"), Hear("splash", 0.5)),
            // She has plenty more tears where those came from.
            At(7.6, Plays("little_wails"), Wears(fountains), Says("vorla_sob"), LooksAtCamera().By(bather))
        );
    }
}
