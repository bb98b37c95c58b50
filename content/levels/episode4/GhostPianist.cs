/*
 * Builds a level in which two discs lead to opposite endings. Build makes the boombox first,
 * because its hiding place and both discs need it, and then chains what follows to each disc's
 * deed. The Grimaldo disc leads to the winning film Haunted and the Bombardi disc to the losing
 * film NeedsAPartner, and each takes the other out of play. The spot nook ties it together: the
 * boombox, its copies and the notes are placed from it, so moving it affects both films.
 */
using Content.Gags;
using Content.HouseParts;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He hides a boombox beside her aunt's old piano, so that the piano seems to play by itself.</summary>
static partial class GhostPianist
{
    static readonly Spot piano = On("living/piano").Floor,
        window = On("living/west curtains"),
        nook = On(0.42, 0, 22.98, 115),
        listens = On(2.3, 0, 24.9, 225),
        keys = On(1.08, 0, 24.62, 215),
        curtain = On(0.5, 0, 22, 90);

    static readonly Spot finds = nook.Shifted(-0.1, 0, 1.3).Turned(180);

    /// <summary>Anyone who hides in these curtains looks like a ghost.</summary>
    static readonly Piece white = Hangings.Curtains("White curtains", 1.2, 2.52, 0.06, "E9E1D6", Palette.Plum),
        tornWhite = Hangings.Curtains("Torn white curtains", 1.2, 2.52, 0.06, "E9E1D6", Palette.Plum, isTorn: true);

    [Template("Levels/Ep4Lvl6Piano")]
    static SceneObject Build()
    {
        var boombox = Boombox();
        var player = boombox.Get<NotificationBasedItemPlacer>()!;
        var hidden = BesideThePiano(boombox);
        var discs = On("living/sideboard");
        var sonata = Disc(RIGHTCD, "Grimaldo: Midnight Sonata", discs.Shifted(0.05, 0, 0.1), player);
        var polka = Disc(WRONGCD, "Bombardi: Oompah Polkas", On("living/coffeetable").Aside(-0.38), player);
        var notes = Tune(Note);
        // Done is switched on when the deed is fulfilled, so a component added to it starts its
        // work at that moment and not when the level loads.
        sonata.Done.Add(new BGAudioSetter { audioClips = [Line("piano_2")] });
        // Hiding the polka matters because she needs time to arrive: without it, he could start
        // the losing ending while she is on her way to the winning one.
        sonata
            .Then(
                notes,
                SheComes(listens, Enemy_States.ReactionOnScareFromRats).SetsOutAfter(3).Wins(Haunted(notes, boombox, sonata.Object))
            )
            .Hides(polka);
        // A second boombox, out of sight until she arrives. The losing film shakes this one and
        // sticks the notes to it, because the one he carried is hidden by then.
        var found = Prop(RADIO, nook.Shifted(0, 0.02, 0.3), 1.2).Hidden();
        var oompah = Tune(MerryNote);
        polka.Done.Add(new BGAudioSetter { audioClips = [Line("radio_1")] });
        // One step more than the sonata has: on her arrival, the Found deed shows the second
        // boombox and hides the carried one and the disc, so that the two boomboxes aren't in view
        // together.
        polka
            .Hides(sonata)
            .Then(
                oompah,
                SheComes(finds, Enemy_States.DetectPrankStanding)
                    .Loses(NeedsAPartner(found, oompah), "Shall we dance?", "Ghosts don't polka. The sonata is on the sideboard")
                    .SetsOutAfter(3)
                    .OnArrival(0, new Deed(new("Found")).Then(found).Hides(boombox, polka).Done)
            );

        // The polka is among the parts and not the steps, because it ends in a loss and isn't a
        // task to list. The tiny film in the parts hides the room's own west curtains, since the
        // white ones hang in their place. Haunted later hides those by the name "White curtains",
        // so the name has to match in both places.
        return Level(
            "Ep4Lvl6Piano",
            playerAt: Start.Path,
            herDay: [Does(SitAndReadBook1).For(20), Does(SitAndUseLaptop1).For(70), Cooking],
            comesLookingAfter: 150,
            opening: Film(
                12,
                At(0, Wide().From(20).Beside(0.36)),
                At(5.4, Insert(piano.Shifted(0, 0.8, 0.3).Around(0.8)).From(20, above: 8).Beside(0.36), Hear("door_creepy")),
                At(8, Medium().From(10).Beside(0.36), Plays("sit_shiver"))
            ),
            locks: [Locked(Door.Front, doorKeyColor.BLUE)],
            steps:
            [
                new("Find the boombox", "the foster room, on the rug", boombox),
                new("Hide it beside the piano", "the living room, in the corner between the windows", hidden)
                {
                    Hint = "Don't drop it on the way, or she will hear it",
                    HintIsFree = true,
                },
                new("Play the classical CD", "the living room, on the chest of drawers", sonata)
                {
                    KnowsPlace = true,
                    Hint = "Her aunt's message names the composer: Grimaldo",
                    HintIsFree = true,
                },
                TakesCover,
            ],
            parts:
            [
                AuntsChat(),
                polka,
                Pictured(piano.Shifted(0, 0.8, 0.3), "Her aunt's piano"),
                Prop(white.Mesh, window),
                Meanwhile(Film(0.1, Hide("Living/West curtains"))).Shown(),
            ]
        );
    }

    /// <summary>The boombox blares when he drops it, and she comes to look.</summary>
    static SceneObject Boombox()
    {
        // Nobody has to fulfil this deed as a task. Dropping the boombox switches on its Done
        // object, which makes the noise and brings her here for 6 seconds.
        var blares = new Deed(new("It blares")).Sounds("piano_4").Then(SheComes(On(7.4, 0, 19, 180), Enemy_States.LookAround).Stays(6));
        var boombox = Item<DropRestrictionObjects>(
            RADIO,
            On("fosterroom/rug").Up(0.02).Turned(90),
            box =>
            {
                box.toolTipTex = "Boombox";
                box.unparent = false;
                box.isPlaceableItem = true;
                // This array and the next belong together by index: each object has its delay at
                // the same position, here 0 seconds. Add to both or to neither.
                box.objectsToEnableOnDrop = [blares.Done];
                box.timeforOjectsToEnableOnDrop = [0];
            }
        );
        boombox.LocalScale *= 1.3f;
        // PIANO has to be the name that BesideThePiano gives its target, and the two discs have to
        // carry the names that Build passes to Disc, or the boombox and they won't find each
        // other.
        boombox.Add(
            new NotificationBasedItemPlacer
            {
                itemName = RADIO,
                desiredPlacersForNotification = [PIANO],
                dependencyItems = [RIGHTCD, WRONGCD],
            }
        );
        return boombox;
    }

    static Deed BesideThePiano(SceneObject boombox)
    {
        // This target covers the piano, so he can't play the piano until the boombox is in place.
        var front = On(0.54, 0.63, 23.76);
        var beside = Target("Beside the piano", front, size: (0.48, 1.26, 2.04));
        beside.It.itemName = PIANO;
        beside.It.usesUp = false;
        var point = beside.It.placementPoints[0].point!;
        // The point's position is relative to the target, so it is the difference of the two
        // spots: (0.42, 0, 22.98) less (0.54, 0.63, 23.76) is (-0.12, -0.63, -0.78), and lowering
        // it by 0.06 makes y -0.69. Plain subtraction works only while the target is neither
        // turned nor scaled.
        point.LocalPosition = nook.At - front.At - new Vector3(0, 0.06f, 0);
        point.LocalRotation = Turn.Yaw(nook.Yaw);
        beside.It.placementPoints[0].FollowRotation = true;
        // Once the boombox is in place, the target's collider has to go, or it would still catch
        // what is meant for the piano behind it.
        var hidden = beside.Wants(RADIO).Calls(Call.Set(beside.It.objectCollider!, covers => covers.Enabled, false));
        // Half a second after the placing, the boombox becomes unusable, so that he can't carry it
        // off again and leave the discs with nothing to play them.
        hidden.Done.Add(
            new DelayedEventCall
            {
                callTime = 0.5f,
                eventToCall = new(Call.To(boombox.Get<ItemCollection>()!, box => box.DisableUsability())),
            }
        );
        return hidden;
    }

    static SceneObject AuntsChat()
    {
        // Grimaldo is the clue to the right disc. The name also stands in the disc's title and in
        // a hint in Build, so change it in all three or the puzzle no longer adds up.
        var chat = Chat(
            "Aunt Morbida",
            SheReads("How is my old piano, dear?"),
            SheWrites("Silent, as it should be."),
            SheReads("Good. If it ever plays GRIMALDO by itself, his ghost is back."),
            SheWrites("Nonsense. Ghosts don't exist. Do they?")
        );
        // The music is turned down, so that he can read her messages in peace.
        chat.InChildren<DameVorlaChatController>()!.Object.Add<ChangeBGVolume>();
        return chat;
    }

    /// <summary>A disc. Once the boombox is in place, the disc flies into it.</summary>
    static Deed Disc(ItemName name, string title, Spot at, NotificationBasedItemPlacer player)
    {
        // The right and the wrong disc are made alike. Which one wins is decided in Build, by what
        // is chained to the deed returned here.
        var disc = Item<AutomaticTargetCollectors>(
            name,
            at,
            collector =>
            {
                collector.toolTipTex = title;
                collector._targetItemPlacer = player;
                collector.tooEarly = "Hide the boombox beside the piano first.";
            }
        );
        disc.LocalScale *= 1.7f;
        return Taken(disc);
    }

    /// <summary>The notes that hop out of the boombox.</summary>
    static SceneObject Tune(Action<MeshBuilder> note)
    {
        var notes = Group("Tune", nook.Ahead(0.3));
        for (var i = 0; i < 4; i++)
        {
            // Subtracting 1.5 centres the row: x is -0.18, -0.06, 0.06 and 0.18. i * 3 % 4 gives
            // 0, 3, 2 and 1, so the loops last 0.8, 1.25, 1.1 and 0.95 seconds, and the notes
            // don't hop in step.
            var (x, seconds) = ((i - 1.5) * 0.12, 0.8 + i * 3 % 4 * 0.15);
            // A note drifts outwards as it rises, for example from x -0.18 to -0.252, and is at
            // its largest after 70% of its loop. The text is formatted invariantly because a
            // culture with decimal commas would write numbers unlike the .3 and .62 in the same
            // script.
            notes.With(
                Prop(note, (x, 0.3, 0))
                    .Moving(
                        FormattableString.Invariant(
                            $"loop | 0 . at {x} .3 0 | {seconds} . at {x * 1.4} .62 0 | 0 . size .3 | {seconds * 0.7} . size .8 | {seconds} . size .2"
                        )
                    )
            );
        }
        return notes;
    }

    /// <summary>The wrong disc plays a polka, which makes her dance instead of scaring her. A polka takes two, and there he is.</summary>
    static Reel NeedsAPartner(SceneObject boombox, SceneObject notes)
    {
        Spot creeps = On(1.45, 0, 22.2, 65),
            floor = On(1.7, 0, 23.1),
            dips = On(1.6, 0, 24, 180);
        // The child gets no spot of his own, because from 2.8 on he hangs on her and moves with
        // her. ahead and belly are empty objects that only give hands a point to reach for. They
        // hang on her too, so the embrace holds while she slides.
        SceneObject child = TheChild(default),
            rose = Prop(Rose).Hidden(),
            ahead = new("Hands ahead"),
            belly = new("Her arm round him");
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        // Go by the first number of each cue and not by the order here: 2.82 stands before the
        // last 2.8. The reaches at 2.82 and 4.62 come 0.02 seconds after the cuts, when the points
        // they aim at are already in their new places. Retime a cut and its reaches together.
        return Film(
            8,
            At(0, Stands(creeps), Sticks(notes, boombox), Wobbles(boombox, 0.16, 8, 2.5)),
            At(0, Wide(boombox).From(-5, above: 4), Plays("piano_tiptoes"), Says("vorla_fear_1")),
            At(1, Plays("piano_polka"), Says("vorla_hum_3"), Hear("boing_small")),
            // The music is a polka, but they dance a tango, cheek to cheek.
            At(
                2.8,
                Hide("Living/Stool"),
                Stands(floor),
                Plays("piano_tango"),
                Hangs(rose, Bone.Head, (0.05, 0.028, 0.17)),
                LooksAtCamera()
            ),
            At(
                2.8,
                Show(child),
                LooksAtCamera().By(child),
                Hangs(child, Actor, (0.02, 0.36, 0.4)),
                Plays("piano_partner").By(child),
                HearChild("scream")
            ),
            At(2.8, Hangs(ahead, Actor, (0.1, 1.14, 0.86)), Hangs(belly, Actor, (-0.16, 0.95, 0.4))),
            At(2.82, Reaches(Bone.RightHand, ahead, 0), Reaches(Bone.RightHand, ahead, 0).By(child), Reaches(Bone.LeftHand, belly, 0)),
            At(2.8, CloseUp(hair, head, ahead).From(62, above: 2), Slides(floor.Ahead(0.4), 1.7).Eased(Ease.InOutSine)),
            At(4.6, Hide("Living/Sofa"), LooksAway(), Stands(dips), Plays("piano_dips"), Hear("slide_whistle"), Says("vorla_laugh")),
            At(
                4.6,
                LooksAway().By(child),
                Hangs(child, Actor, On(0, 0.5, 0.42, 180), pitch: -55),
                Plays("piano_dipped").By(child),
                HearChild("scream")
            ),
            At(
                4.6,
                Hangs(ahead, Actor, (0.26, 1.36, 1.16)),
                LetsGo(Bone.RightHand, 0).By(child),
                Reaches(Bone.LeftHand, ahead, 0).By(child)
            ),
            At(4.62, Reaches(Bone.LeftHand, BoneOf(child, Bone.Hips), 0, (0.1, 0.04, -0.06))),
            At(4.6, Hangs(rose, Bone.Head, On(0.01, 0.02, 0.19, -50)), CloseUp(hair, head).From(-75, above: 2)),
            At(5.1, LooksAtCamera().By(child)),
            At(6.1, LooksAtCamera(), Hear("boing_small")),
            // She offers him her rose.
            At(7.1, Hangs(rose, head, (0, 0.075, 0.185)), Wobbles(rose, 0.3, 0.4, 5), Plays("piano_offers"), Hear("squeak_toy"))
        );
    }

    /// <summary>
    /// The player knows about the boombox, but she doesn't.
    /// She tries one key of the piano, and it answers with all of them. The curtain that she
    /// flees to comes down on her, and now there is a ghost.
    /// </summary>
    static Reel Haunted(SceneObject notes, SceneObject boombox, SceneObject disc)
    {
        // player is a boombox here, not a person. The film shakes and tears copies, which start
        // hidden. The offsets of the curtains and of drapes cancel, as -0.94 + 0.94 and -2.57 +
        // 2.57 are both 0, so the curtains hang right at window although drapes turns about the
        // end of the rail.
        SceneObject player = Prop(RADIO, nook.Up(0.02), 1.3).Hidden(),
            instrument = Prop(Machines.Piano.Mesh, piano).Hidden(),
            // One end of the curtain rail comes down. The origin of the curtains is the other end, so that they swing about it.
            whole = Prop(white.Mesh, (-0.94, -2.57, 0)),
            torn = Prop(tornWhite.Mesh, (-0.94, -2.57, 0)).Hidden(),
            shroud = Prop(Shroud).Hidden(),
            sweat = Effect(Trace.Sweat),
            drapes = Group("Drapes", window.Shifted(0.94, 2.57, 0), whole, torn).Hidden(),
            child = TheChild(nook.Shifted(-0.1, 0, 0.8).Turned(-20));
        Role front = piano.Shifted(0, 0.75, 0.3).Around(0.7),
            corner = nook.Up(0.3).Around(0.3);
        var music = new SceneObject("Music").Add<AddBGFadeInAndOut>();
        // Second 0 swaps the real things for the copies in a single cue, so nothing is missing or
        // doubled in the picture. Her hands grip at z 21.58 and 22.42, 0.42 to either side of
        // curtain, and at 2.52, the height of the curtains. They have to let go at 6.3, because
        // the whole curtain is replaced by the torn one there and she slides away from it. By 7
        // the shroud on her head takes over from drapes.
        return Film(
            8.4,
            At(0, Hide(boombox, disc, "Living/Piano", "White curtains", "Living/Sofa", "Living/Stool"), Show(player, instrument, drapes)),
            At(0, Insert(player, piano.Shifted(0.3, 0.7, 0.3).Around(0.5)).From(20, above: 10), Hear("piano_2")),
            At(0, Wobbles(player, 0.16, 1, 2.5)),
            // From here on, the film shows what she sees: a piano that plays by itself.
            At(1, Hide(player), Slides(piano.Up(1), 0).By(notes)),
            At(1, Stands(listens), Wide(front).From(-62, above: 4), Slides(keys, 1.4), Plays("piano_tiptoes"), Says("vorla_fear_1")),
            At(2.4, Stands(keys), Plays("piano_pokes"), Hide(notes), Calls(Call.To(music, m => m.LowerTheBGSound()))),
            At(2.4, Medium(piano.Shifted(-0.35, 0.75, 0.5).Around(0.25)).From(-58, above: 4)),
            At(2.5, Reaches(Bone.LeftHand, piano.Shifted(-0.45, 0.74, 0.5), 0.4)),
            At(2.95, Hear("glass_clink")),
            At(3.4, LetsGo(Bone.LeftHand), Bang("thunder"), Hear("piano_5"), Hear("gong"), Says("vorla_scream")),
            At(
                3.4,
                Wide(corner).From(-62, above: 4).Room(1.2),
                Plays("piano_leaps"),
                Wobbles(instrument, 0.12, 1, 5),
                Chord(piano.Shifted(-0.3, 1.1, 0.2))
            ),
            At(4.1, Slides(curtain, 0.35, arc: 0.3), Turns(curtain.Yaw), Hear("whoosh_big"), Show(notes)),
            At(4.4, Reaches(Bone.RightHand, On(0.27, 2.52, 21.58), 0.1), Reaches(Bone.LeftHand, On(0.27, 2.52, 22.42), 0.1)),
            At(4.5, Hear("cloth"), Plays("piano_clings"), Medium().From(-8, above: 0).Room(1.15), Wears(sweat), Hear("vorla_brr")),
            // The boombox is still there, and so is the child who brought it.
            At(
                5.5,
                Show(player, child),
                Plays("child_laugh").By(child),
                Wobbles(player, 0.16, 2.8, 2.5),
                HearChild("giggle"),
                Hear("piano_1")
            ),
            At(5.5, Wide(BoneOf(child, Bone.Hair), player).From(-6, above: 2), Hide(notes)),
            // The curtain gives way, with her wrapped in it.
            At(6.3, LetsGo(Bone.RightHand, 0), LetsGo(Bone.LeftHand, 0), Hide(whole), Show(torn), Hear("slide_whistle"), Hear("cloth")),
            At(6.3, Plays("piano_comes_down"), Slides(curtain.Ahead(0.2), 0.7).Eased(Ease.InOutSine), Spins(drapes, 0, 0, 12, 0.6)),
            At(
                7,
                Shake(2),
                Hear("thud_body", 0.6),
                Hide(drapes, sweat),
                Hangs(shroud, Bone.Head),
                Plays("piano_haunts"),
                Says("vorla_scream"),
                CloseUp(BoneOf(child, Bone.Hair), BoneOf(child, Bone.Head)).From(4, above: 2)
            ),
            At(7.75, HearChild("giggle"), LooksAtCamera(), Hear("boing_small"))
        );
    }

    /// <summary>Notes fly up from the piano, all at once.</summary>
    static Cue Chord(Spot from) =>
        At(
            0,
            [
                .. Enumerable
                    .Range(0, 5)
                    .Select(i => from.Facing(90).Shifted((i - 2) * 0.3, 0.1 + i * 2 % 5 * 0.18, 0))
                    .Select(starts => (Note: Prop(Note, starts, 1.5).Hidden(), To: starts.Shifted(0, 0.5, 0.3)))
                    .Select(each =>
                        At(0, Flies(each.Note, each.To, 0.5, arc: 0.1, spin: 0).Eased(Ease.OutCubic), At(0.8, Grows(each.Note, 0, 0.4)))
                    ),
            ]
        );
}
