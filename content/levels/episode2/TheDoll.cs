/*
 * Sets up a level in which a doll lies under one of four blankets and has to be carried out
 * through the garden gate. Switching on one of the places tells its blanket that the doll is here,
 * and lifting that blanket completes the search. Taking the doll brings up the way out, and the
 * gate checks the inventory on entry before it wins the level. The closing film gives the doll and
 * her matching movements in the same cues, so changes to one need to be made to the other.
 */
using Content.Gags;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.Searching;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He steals a doll with her bun and her glasses. Whatever happens to the doll happens to her.</summary>
static class TheDoll
{
    /// <summary>
    /// Blankets and places are paired by this order. The doll is first set down on bed 0, and the
    /// glimpse uses bed 3, so reordering the beds changes more than the search.
    /// </summary>
    static readonly Spot[] beds = ["bedroom/bed", "fosterroom/jorysbed", "fosterroom/welnasbed", "guestroom/bed"];

    /// <summary>
    /// The child stands on the first and she stops at the second. Nearly all positions in the film
    /// are worked out from these two, so the scene can be moved by changing them.
    /// </summary>
    static readonly Spot onThePath = On(9, 0, 35.2, 195),
        behindHim = On(7.55, 0, 35.6, 165);

    [Template("Levels/Ep2Lvl1Doll")]
    static SceneObject Build()
    {
        var doll = Item(DRESS, beds[0]);
        var places = PlacesOf(doll, [.. beds.Select(bed => bed.Up(0.02))]);
        var draws = Group("Under one of them", default, places);
        // Switching on a place does the work of hiding the doll there: it sets off the components
        // that Blanket adds to that place.
        draws.Add(new EnableRandomObject { AllObjects = places });

        var found = new Deed(new("The right blanket")) { Guide = doll };
        var blankets = beds.Select((bed, i) => Blanket(bed, places[i], found)).ToArray();
        var away = TheGate(doll);
        // The arrow and its volume wait for the doll to be taken, so the gate isn't pointed out
        // during the search.
        Taken(doll).Then(WayOut());

        return Level(
            "Ep2Lvl1Doll",
            playerAt: Start.Path,
            herDay: [GrabNewsPaperFromGroundLevel, Does(SitAndReadNewspaper5).For(70)],
            comesLookingAfter: 150,
            glimpse: beds[3].Around(0.6),
            steps:
            [
                new("Look under the blankets", "her bedroom, the foster room or the guest room", found)
                {
                    Hint = HintManager.Where,
                    IsInManyRooms = true,
                    IsOnTheWay = true,
                },
                new("Take the doll", "the bed whose blanket you lifted last", doll) { Until = away, KnowsPlace = true },
                new("Leave by the gate", "the front garden", away) { KnowsPlace = true },
            ],
            parts: [draws, .. blankets]
        );
    }

    /// <summary>A heap of blankets on the bed. If the doll isn't under it, her hot-water bottle is.</summary>
    static SceneObject Blanket(Spot bed, SceneObject dollIsHere, Deed found)
    {
        var heap = Prop(DollArt.Blanket, bed);
        var bottle = Prop(DollArt.HotWaterBottle, bed);
        var here = new Deed(new("The doll is here"));
        // Runs when this bed's place is switched on, and takes away the bottle's model so that it
        // doesn't lie there with the doll.
        dollIsHere.Add(new DisableOriginalObject { OriginalObjectMesh = bottle.Get<Model>() });
        // The two arrays go together by index: here.Done is switched on after 0 seconds. This
        // turns the random choice into a deed that AllOf can wait for.
        dollIsHere.Add(new ManipulateObjectsOnEnable { ObjectsToEnable = [here.Done], timeToEnable = [0] });

        var lifted = Searched<FixedItemsInteractable>("A blanket", bed, (0.8, 0.5, 0.8));
        // The heap flies to the foot of the bed while it shrinks to about a third of its height
        // and depth. Both take 0.4 seconds, so it lands already crumpled.
        lifted.Then(
            Meanwhile(
                Film(1, Flies(heap, bed.Ahead(0.55), 0.4, arc: 0.5, spin: 0), Grows(heap, new Vector3(1, 0.3f, 0.35f), 0.4), Hear("whoosh"))
            )
        );
        // All four blankets share found, but each has its own here. With the doll in bed 2,
        // lifting blankets 0, 1 and 3 leaves found open, and lifting blanket 2 completes it.
        AllOf(here, lifted).Then(found.Done);
        return lifted;
    }

    /// <summary>An arrow hangs over the gate, except while he is close to it.</summary>
    static SceneObject WayOut()
    {
        var arrow = Pointer(new(8, 2, 37.6f), to: Screens.HudStickers.Home).Shown();
        var near = Volume("Near the gate", (8, 0, 37), new(7, 2, 7));
        // Both flags are needed: one brings the arrow back when he walks away, the other lets this
        // happen again on later visits.
        near.Add(
            new DisableObjectOnPlayerTrigger
            {
                objectsToDisable = [arrow],
                IsRepititive = true,
                enableOnExit = true,
            }
        );
        return Group("Way out", default, arrow, near);
    }

    /// <summary>The gate only ends the level if he has the doll with him.</summary>
    static Deed TheGate(SceneObject doll)
    {
        var gate = Volume("The gate", (8, 0, 37.4), new(3, 2, 2));
        var away = new Deed(gate);
        away.Done.Add(new FootManagerCallings { onEnable = true });
        // Starts hidden, so nothing is checked until he enters the gate. Leaving switches it off
        // again, which gives a fresh check on the next visit: he can come without the doll, go
        // back for it and still get out.
        var check = new SceneObject("Has he got it").Hidden();
        check.Add(new InventoryPickedItemCheck { itemCollection = doll.Get<ItemCollection>(), Objects_2 = away.Done });
        gate.Add(
            new PlayerEnterEvents
            {
                OnTriggerEnterEvent = new(Call.Switch(check, true)),
                OnTriggerExitEvent = new(Call.Switch(check, false)),
            }
        );
        return away.Then(Won(LikeDollLikeDame()));
    }

    /// <summary>
    /// She has almost caught him when he twirls the doll, holds it by its feet, and hugs it. Each time, the same happens to her.
    /// </summary>
    static Reel LikeDollLikeDame()
    {
        var child = TheChild(onThePath);
        var inHand = onThePath.Shifted(0.42, 0.62, 0.12).Facing(180);
        // A prop made for the film at 2.2 times the size, apart from the item in his inventory.
        var doll = Prop(DRESS, inHand, 2.2).Hidden();
        Spot overHead = inHand.Up(0.5),
            beside = onThePath.Shifted(0.4, 0, -0.02);
        ItemName[] pockets = [LIPSTICK, GOLDENKEY, LIPSTICK, MATCH_BOX];
        // Four things drop at 5.6, 5.9, 6.2 and 6.5, while she hangs upside down. They start 0.1
        // apart and land 0.3 apart, from -0.6 to 0.3, so they fan out on the ground. Those with an
        // even index are tipped by 85.
        var shakenOut = pockets.Select(
            (item, i) =>
                At(
                    5.6 + i * 0.3,
                    Falls(
                        Prop(item, behindHim.Shifted(0.1 * i - 0.2, 1.3, 0.2), 1.2).Tipped(0, i % 2 == 0 ? 85 : 0).Hidden(),
                        behindHim.Shifted(0.3 * i - 0.6, 0.02, 0.5)
                    ),
                    Hear("coin")
                )
        );
        // The doll and she shake in one cue with the same timing, but she swings less, 0.12
        // against 0.2.
        Cue Shakes(double at) => At(at, Wobbles(doll, 0.2, 0.9, 5), Wobbles(Actor, 0.12, 0.9, 5), Hear("boing_small"));
        // At 3 the doll makes three whole turns, 1080, and ends as it began. Hers is 1105, and the
        // extra 25 takes her from 140, where she turned at 2.2, to the 165 of behindHim. At 4.2
        // both are flipped by -180, and at 7.05 both get 180 in no time to stand upright again.
        // Leave out either half and one of them stays on their head for the hug.
        return Film(
            8.2,
            [
                At(
                    0,
                    Stands(On(3.6, 0, 35.6, 90)),
                    Show(child, doll),
                    Plays("doll_admires").By(child),
                    Reaches(Bone.RightHand, doll, 0, (0, 0.11, 0.035)).By(child)
                ),
                At(0, Medium(doll).By(child).From(-10, above: 0), HearChild("giggle")),
                At(0.9, Insert(doll).From(0, above: 0), Hear("squeak_toy"), Wobbles(doll, 0.1, 0.5)),
                At(1.2, Walks(behindHim, 1, "chase"), Says("vorla_shout_leave")),
                At(1.8, Insert(On(8.1, 1.3, 35.5, 180).Around(1.4)).From(0, above: 0).Room(0.95)),
                At(2.2, Turns(140, 0.2), Plays("loom"), Plays("doll_sly").By(child)),
                At(
                    3,
                    Spins(doll, 0, 1080, 0, 1),
                    Spins(Actor, 0, 1105, 0, 1),
                    Plays("doll_spun"),
                    Hear("slide_whistle"),
                    Says("vorla_dizzy"),
                    Burst(Trace.Dust, behindHim.Up(0.2), 1.3)
                ),
                At(
                    4.2,
                    Moves(doll, overHead, 0.45),
                    Spins(doll, 0, 0, -180, 0.45),
                    Slides(behindHim.Up(2.6), 0.45),
                    Spins(Actor, 0, 0, -180, 0.45)
                ),
                At(4.2, Plays("doll_dangles"), Bang("whoosh_big"), Says("vorla_scream_long"), Plays("doll_laughs").By(child)),
                At(5.5, Wide(doll, BoneOf(child, Bone.Head)).From(15, above: 0).Room(0.95), Hear("kid_laugh")),
                Shakes(5.5),
                Shakes(6.6),
                .. shakenOut,
                // He hugs the doll, to see what happens to her.
                At(
                    7.05,
                    Hide("FrontGarden/Letterbox"),
                    Moves(doll, onThePath.Shifted(-0.25, 0.46, 0.1), 0),
                    Spins(doll, 0, 0, 180, 0),
                    Plays("doll_loved").By(child),
                    Reaches(Bone.RightHand, doll, 0, (0.02, 0.13, 0.1)).By(child),
                    Reaches(Bone.LeftHand, doll, 0, (0, 0.18, -0.06)).By(child)
                ),
                At(7.05, Spins(Actor, 0, 0, 180, 0), Stands(beside), Plays("doll_hugged")),
                At(
                    7.05,
                    CloseUp(Bone.Hair, onThePath.Shifted(-0.25, 0.86, 0.1).Around(0.16)).By(child).From(0, above: 0),
                    Hear("squeak_toy"),
                    Says("vorla_brr")
                ),
                At(7.1, Wobbles(doll, 0.06, 0.4, 5), Grows(Actor, new Vector3(0.8f, 1.06f, 0.8f), 0.12)),
                At(7.5, Stain("ffdcdc", Stained.Face, 0.3), Hear("purr")),
            ]
        );
    }
}
