using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>Her aunt's piano has been silent for years. Tonight it plays the one composer whom she fears.</summary>
static class GhostPianist
{
    static readonly Spot piano = On("living/piano").Floor,
        nook = On(0.42, 0, 22.98, 100),
        listens = On(1.7, 0, 22, 335),
        keys = On(1.15, 0, 23.1, 350),
        curtain = On(0.5, 0, 22, 90);

    static readonly Material eerie = new("Eerie") { Roughness = 0.4f, Glow = 0.9f };

    [Template("Levels/Ep4Lvl6Piano")]
    static SceneObject Build()
    {
        var blares = new Deed(new("It blares")).Sounds("piano_4").Then(SheComes(On(7.4, 0, 19, 180), Enemy_States.LookAround).Stays(6));
        var boombox = Item<DropRestrictionObjects>(
            RADIO,
            On("fosterroom/rug").Up(0.02).Turned(90),
            box =>
            {
                box.toolTipTex = "Boombox";
                box.unparent = false;
                box.isPlaceableItem = true;
                box.objectsToEnableOnDrop = [blares.Done];
                box.timeforOjectsToEnableOnDrop = [0];
            }
        );
        boombox.LocalScale *= 1.3f;
        var player = boombox.Add(
            new NotificationBasedItemPlacer
            {
                itemName = RADIO,
                desiredPlacersForNotification = [PIANO],
                dependencyItems = [RIGHTCD, WRONGCD],
            }
        );

        var behind = Target("Behind the piano", nook.Up(0.3), size: (0.5, 0.6, 0.5));
        behind.It.itemName = PIANO;
        behind.It.placementPoints[0].point!.LocalPosition = new(0, -0.36f, 0);
        behind.It.placementPoints[0].point!.LocalAngles = new(0, 90, 0);
        behind.It.placementPoints[0].FollowRotation = true;
        var hidden = behind.Wants(RADIO);
        hidden.Done.Add(
            new DelayedEventCall
            {
                callTime = 0.5f,
                eventToCall = new(Call.To(boombox.Get<ItemCollection>()!, box => box.DisableUsability())),
            }
        );

        var discs = On("living/sideboard");
        var sonata = Disc(RIGHTCD, "Grimaldo: Midnight Sonata", discs.Shifted(0.05, 0, 0.1), player);
        var polka = Disc(WRONGCD, "Bombardi: Oompah Polkas", On("living/coffeetable").Aside(-0.38), player);
        var notes = Notes();
        sonata.Done.Add(new BGAudioSetter { audioClips = [Line("piano_2")] });
        sonata
            .Then(
                notes,
                SheComes(listens, Enemy_States.ReactionOnScareFromRats).SetsOutAfter(3).Wins(Haunted(notes, boombox, sonata.Object))
            )
            .Hides(polka);
        var found = Prop(RADIO, nook.Shifted(0, 0.02, 0.3), 1.2).Hidden();
        var oompah = Oompah();
        polka.Done.Add(new BGAudioSetter { audioClips = [Line("radio_1")] });
        polka
            .Hides(sonata)
            .Then(
                oompah,
                SheFindsOut(nook.Shifted(-0.1, 0, 1.3).Turned(180), found, first: CannotHelpDancing(found, oompah), seenFrom: -100)
                    .SetsOutAfter(3)
                    .OnArrival(0, new Deed(new("Found")).Then(found).Hides(boombox, polka).Done)
            );

        var chat = Chat(
            "Aunt Morbida",
            SheReads("How is my old piano, dear?"),
            SheWrites("Silent, as it should be."),
            SheReads("Good. If it ever plays GRIMALDO by itself, his ghost is back."),
            SheWrites("Nonsense. Ghosts don't exist. Do they?")
        );
        // Her messages are to be read in peace.
        chat.InChildren<DameVorlaChatController>()!.Object.Add<ChangeBGVolume>();

        return Level(
            "Ep4Lvl6Piano",
            playerAt: Start.Path,
            herDay: [SitAndReadBook1, SitAndUseLaptop1],
            opening: Film(
                12,
                At(0, Wide().From(20).Beside(0.36)),
                At(5.4, Insert(piano.Shifted(0, 0.8, 0.3).Around(0.8)).From(20, above: 8).Beside(0.36), Hear("door_creepy")),
                At(8, Medium().From(10).Beside(0.36), Plays("sit_shiver"))
            ),
            locks: [Locked(Door.Front, doorKeyColor.BLUE)],
            steps:
            [
                new("Find the boombox", "the foster room, upstairs", boombox) { Hint = "If you drop it, she will hear it" },
                new("Hide it behind the piano", "the living room", hidden),
                new("Play the classical CD", "the living room", sonata) { Hint = "Her aunt's chat names the composer: Grimaldo" },
                new("Hide before she comes", "any room but the living room"),
            ],
            parts: [chat, polka, Pictured(piano.Shifted(0, 0.8, 0.3), "Her aunt's piano")]
        );
    }

    /// <summary>It flies into the boombox, once that stands in its place.</summary>
    static Deed Disc(ItemName name, string title, Spot at, NotificationBasedItemPlacer player)
    {
        var disc = Item<AutomaticTargetCollectors>(
            name,
            at,
            collector =>
            {
                collector.toolTipTex = title;
                collector._targetItemPlacer = player;
                collector.tooEarly = "Hide the boombox behind the piano first.";
            }
        );
        disc.LocalScale *= 1.7f;
        return Taken(disc);
    }

    /// <summary>Keys that go down by themselves, and the notes that rise from them.</summary>
    static SceneObject Notes()
    {
        var playing = Group("Playing", piano);
        for (var i = 0; i < 6; i++)
        {
            var (x, late) = ((i - 2.5) * 0.22, i * 7 % 6 * 0.2);
            var key = Prop(Key, (x, 0.71, 0.42));
            var note = Prop(Note, (x, 0.8, 0.5));
            key.Moving(
                FormattableString.Invariant(
                    $"loop | 0 . turn 0 0 0 | {late + 0.01} . turn 0 0 0 | {late + 0.1} . turn -35 0 0 | {late + 0.3} . turn 0 0 0 | 1.35 . turn 0 0 0"
                )
            );
            note.Moving(
                FormattableString.Invariant(
                    $"loop | 0 . at {x} .8 .5 | {1.2 + late} . at {x * 1.4} 2.1 .6 | 0 . size .2 | {0.9 + late} . size 1.5 | {1.2 + late} . size .01"
                )
            );
            playing.With(key, note);
        }
        return playing;
    }

    /// <summary>The notes of a polka hop out of the boombox.</summary>
    static SceneObject Oompah()
    {
        var notes = Group("Oompah", nook.Ahead(0.3));
        for (var i = 0; i < 4; i++)
        {
            var (x, seconds) = ((i - 1.5) * 0.12, 0.8 + i * 3 % 4 * 0.15);
            notes.With(
                Prop(MerryNote, (x, 0.3, 0))
                    .Moving(
                        FormattableString.Invariant(
                            $"loop | 0 . at {x} .3 0 | {seconds} . at {x * 1.4} .62 0 | 0 . size .3 | {seconds * 0.7} . size .8 | {seconds} . size .2"
                        )
                    )
            );
        }
        return notes;
    }

    /// <summary>No ghost plays that: it gets into her legs, until she remembers who she is.</summary>
    static Reel CannotHelpDancing(SceneObject boombox, SceneObject notes) =>
        Film(
            3,
            At(0, Stands(On(1.45, 0, 22.2, 65)), Sticks(notes, boombox), Wobbles(boombox, 0.16, 4.4, 2.5)),
            At(0, Wide(boombox).From(-5, above: 4), Plays("piano_polka"), Says("vorla_hum_3")),
            At(2.1, Plays("shocked"), Medium().From(-10, above: 2), Hear("squeak_shoe"), Says("vorla_gasp"))
        );

    /// <summary>She creeps up, and it stops. She tries one key, and it answers with all of them. Then the pianist takes a bow.</summary>
    static Reel Haunted(SceneObject notes, SceneObject boombox, SceneObject disc)
    {
        var whole = piano.Shifted(0, 0.9, 0.35).Around(0.7);
        var ivories = Enumerable
            .Range(0, 16)
            .Select(i =>
                (
                    Key: Prop(Ivory, piano.Shifted(i * 0.08 - 0.6, 0.72, 0.5)).Hidden(),
                    To: piano.Shifted(i * 0.1 - 0.9, 0.03, 0.8 + i * 5 % 7 * 0.12)
                )
            );
        var pianist = Prop(RADIO, piano.Shifted(0.02, 0.75, 0), 1.5).Hidden();
        var music = new SceneObject("Music").Add<AddBGFadeInAndOut>();
        var blast = Enumerable
            .Range(0, 7)
            .Select(i =>
                (Note: Prop(Note, piano.Shifted(0, 0.9, 0.5), 1.5).Hidden(), To: piano.Shifted((i - 4) * 0.22, 1.4 + i * 3 % 4 * 0.2, 0.5))
            )
            .ToArray();
        var encore = Enumerable.Range(0, 4).Select(_ => Prop(MerryNote, piano.Shifted(0, 1.35, 0.2)).Hidden()).ToArray();
        return Film(
            8.4,
            [
                At(0, Hide(boombox, disc), Insert(whole).From(0, above: 8), Hear("piano_2")),
                At(1.1, Medium(whole).From(105, above: 6), Walks(keys, 1.4, "piano_creeps"), Says("vorla_fear_1")),
                At(2.6, Stands(keys), Plays("piano_pokes"), Hide(notes), Calls(Call.To(music, m => m.LowerTheBGSound()))),
                At(2.6, Medium(piano.Shifted(0.3, 0.75, 0.5).Around(0.3)).From(70, above: 8)),
                At(2.8, Reaches(Bone.LeftHand, piano.Shifted(0.5, 0.82, 0.58), 0.4)),
                At(3.35, Hear("glass_clink")),
                At(4, LetsGo(Bone.LeftHand), Bang("thunder"), Hear("piano_5"), Hear("gong")),
                At(4, [.. blast.Select(each => Flies(each.Note, each.To, 0.5, arc: 0.1, spin: 0).Eased(Ease.OutCubic))]),
                At(4, [.. ivories.Select((each, i) => Flies(each.Key, each.To, 1.2, arc: 1 + i * 3 % 5 * 0.15, spin: 720))]),
                At(
                    4,
                    Wide(whole).From(85, above: 2),
                    Says("vorla_scream"),
                    Plays("piano_leaps"),
                    Slides(keys.Shifted(0.3, 0, -0.75), 0.25)
                ),
                At(5.1, Slides(curtain, 0.3, arc: 0.1), Turns(curtain.Yaw), Hear("whoosh_big"), Show(notes)),
                At(5.3, [.. blast.Select(each => Grows(each.Note, 0, 0.5))]),
                At(5.3, Reaches(Bone.RightHand, On(0.27, 2.52, 21.58), 0.1), Reaches(Bone.LeftHand, On(0.27, 2.52, 22.42), 0.1)),
                At(5.45, Hear("cloth"), Plays("piano_clings"), Wide(whole).From(-10, above: 2), Wears(Trace.Sweat), Hear("vorla_brr")),
                At(6, Hear("piano_4")),
                At(6.5, Insert(piano.Shifted(0, 1.25, 0.3).Around(0.55)).From(12, above: 6), Hide(notes), Show(pianist)),
                At(6.6, Moves(pianist, piano.Shifted(0.02, 1.22, 0.16), 0.3).Eased(Ease.OutBack), Hear("spring"), Hear("radio_1")),
                At(6.6, Burst(Trace.Dust, piano.Shifted(0, 1.25, 0.2), 0.4), Wobbles(pianist, 0.18, 1.8, 3)),
                At(
                    6.8,
                    [
                        .. encore.Select(
                            (note, i) => Flies(note, piano.Shifted(i * 0.3 - 0.4, 1.85 + i % 2 * 0.15, 0.3), 0.9, arc: 0.1, spin: 0)
                        ),
                    ]
                ),
                At(7.3, Plays("piano_finds"), Medium(pianist).From(-14, above: 0), Hear("vorla_hm")),
            ]
        );
    }

    static void Ivory(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Color.White);
        m.Box(0, 0, 0, 0.06, 0.03, 0.26);
        m.Use(Surfaces.Gloss, Palette.Soot);
        m.Box(0.02, 0.02, -0.06, 0.035, 0.03, 0.14);
    }

    static void Key(MeshBuilder m)
    {
        m.Use(eerie, "8CFFC8");
        m.Box(0, 0, 0.08, 0.07, 0.025, 0.17);
    }

    static void Note(MeshBuilder m) => Quaver(m, "4CE8A0");

    static void MerryNote(MeshBuilder m) => Quaver(m, "2F8FE0");

    static void Quaver(MeshBuilder m, Color color)
    {
        m.Use(eerie, color);
        m.Puff(0, 0, 0, 0.11, 0.08, 0.07, 2, 3);
        m.Tube(Curve.Line((-0.045, 0, 0), (-0.045, 0.22, 0)), 0.012);
        m.Tube(Curve.Through(3, (-0.045, 0.22, 0), (-0.1, 0.17, 0), (-0.11, 0.1, 0)), 0.016);
    }
}
