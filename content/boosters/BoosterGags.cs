/*
 * Builds the five boosters, each as a template that returns a trigger area with everything
 * attached. A template sets out spots, props and effects around her, writes a film as timed cues,
 * and gives both film and aftermath to Spell. Spell makes two Punchlines of them: one takes the
 * screen, and when it ends it calls GoOn on the BoosterSpell, which holds the other. What a film
 * leaves in her hand or in view is cleared by the cues of the aftermath, so the two lists have to
 * be changed together.
 */
using Content.Gags;
using Content.Levels;
using static Content.Gags.GagWords;
using static Enemy_States;

namespace Content.Boosters;

/// <summary>
/// What each booster does to Dame Vorla: first a film, set wherever she is,
/// then an effect that lasts for a while after play resumes.
/// </summary>
static partial class BoosterGags
{
    /// <summary>Positions relative to her. A flask is thrown from <c>thrown</c>.</summary>
    static readonly Spot thrown = (0.5, 2.2, 1.3),
        atHerFeet = (0.05, 0, 0.75),
        face = (0, 1.5, 0.25);

    /// <summary>
    /// The first five are the fumes of the five boosters in turn, and some of them also tint
    /// splashes, rain or light in the film. The last two belong to the pepper.
    /// </summary>
    static readonly Color yellow = "FFD23E",
        green = "8BD23C",
        pink = "FF6FB5",
        gloom = "5B3F78",
        water = "8FD6FF",
        dust = "D9C09A",
        specks = "4A3B40";

    /// <summary>Opens and shuts the teeth until the film is over.</summary>
    static readonly string Chatter = string.Join(
        " | ",
        Enumerable.Range(0, 20).Select(i => FormattableString.Invariant($"{i * 0.09:0.00} {nameof(UpperTeeth)} turn {i % 2 * -28} 0 0"))
    );

    /// <summary>
    /// Sways from -7 to 5 and back to -7 in 1.1 seconds. It ends at the angle it starts from, so
    /// the loop has no jump.
    /// </summary>
    static readonly string Tango = $"loop | {Bend(0, -7)} | {Bend(0.55, 5, "back")} | {Bend(1.1, -7, "back")}";

    /// <summary>
    /// Bends the lamp's neck from one angle to another, in degrees (the average per joint).
    /// The neck bends most at its end, like a shepherd's crook.
    /// </summary>
    static string Bends(double from, double to, double seconds) => $"{Bend(0, from)} | {Bend(seconds, to, "back")}";

    /// <summary>
    /// Writes one step for each joint. Joint i is found by a path of i nested names, such as
    /// Joint/Joint/Joint for the third, and turns by degrees * 2 * i / 7. For 7 degrees that gives
    /// 2, 4, 6, 8, 10 and 12, with an average of 7. Since the joints are nested, these add up to 42
    /// at the shade. Invariant formatting keeps the decimal point in countries that write a comma.
    /// </summary>
    static string Bend(double second, double degrees, string pace = "") =>
        string.Join(
            " | ",
            Enumerable
                .Range(1, LampJoints)
                .Select(i =>
                    FormattableString.Invariant(
                        $"{second} {string.Join('/', Enumerable.Repeat("Joint", i))} turn 0 0 {degrees * 2 * i / (LampJoints + 1):0.0} {pace}"
                    )
                )
        );

    /// <summary>
    /// Nests the neck from the top down: the first round wraps the shade, and each further round
    /// wraps what it has so far. A turn of one joint therefore carries along all that is above it,
    /// and the result is the lowest joint.
    /// </summary>
    static SceneObject Joints(SceneObject shade)
    {
        var end = shade;
        // The last round makes the lowest joint, which stands on the foot at FootHigh; the others
        // sit one JointLong above their parent. With a straight neck the top joint, and the shade
        // with it, is at 0.62 + 5 * 0.17 = 1.47.
        for (var i = 0; i < LampJoints; i++)
            end = Group("Joint", (0, i == LampJoints - 1 ? FootHigh : JointLong, 0), Prop(LampJoint), end);
        return end;
    }

    /// <summary>She laughs until her false teeth fly out, and they keep laughing until she has to join in.</summary>
    [Template("Boosters/Laughing")]
    static SceneObject LaughingGas()
    {
        // Turns her so that in most rooms there isn't much behind her to distract the eye.
        Spot faces = On(0, 0, 0, -78),
            held = faces.Shifted(0.3, 1.3, 0.4),
            onPalm = faces.Shifted(0.36, 1.44, 0.34),
            atHerCheek = faces.Shifted(0.34, 1.47, 0.22);
        // The cork is a child of the flask, so it travels along until its own cue sends it flying.
        // The eyes are a child of the upper teeth and bob up and down when those chatter.
        SceneObject cork = Prop(Cork),
            flask = Prop(YellowFlask, thrown, 1.15).With(cork),
            tears = Effect(Trace.Tears, size: 0.55),
            teeth = Group("Teeth", default, Prop(LowerTeeth), Prop(UpperTeeth).With(Prop(MerryEyes))).Hidden();
        // The flask flies for 0.3 seconds and is stood in her grip at 0.35; the cork leaves at
        // 1.25. The teeth start out small in her mouth at 3.3, slide to her palm from 3.6 to 3.9,
        // and begin to chatter when they get there. Afterwards her hand has to let go, and teeth
        // and tears are hidden before she laughs on for 16 seconds, with a laugh at 0, 4, 8 and
        // 12.
        return Spell(
            "Laughing",
            Laughing,
            yellow,
            Film(
                6.2,
                At(0, Stands(faces), Medium(held.Up(0.2).Around(0.2)).From(0, above: 2), Plays("bo_reads"), Hear("throw")),
                At(0, Flies(flask, held, 0.3, arc: 0.2), Reaches(Bone.RightHand, held.Up(-0.03), 0.1)),
                At(0.35, Stands(held).By(flask), Hear("glass_clink"), Says("vorla_hm")),
                At(0.85, Wobbles(flask, 0.2, 0.4, 7)),
                At(1.25, Flies(cork, (0.2, 1, 0.2), 0.6, arc: 0.6), Bang("balloon_pop", 2), Plays("bo_breathes_it")),
                At(1.25, Burst(Trace.Dust, held.Up(0.5), 0.7, yellow), Burst(Trace.Dust, faces.Shifted(0.1, 1.6, 0.3), 0.9, yellow)),
                At(1.85, CloseUp().From(6, above: 2), Hide(flask), LetsGo(Bone.RightHand), Plays("bo_holds_it")),
                At(2.45, Medium().From(-10, above: 2).Room(1.05), Plays("bo_roars"), Says("vorla_laugh"), Wears(tears), Shake(3)),
                // Her teeth fly out, and her mouth is empty.
                At(3.3, CloseUp(onPalm.Around(0.15)).From(4, above: 2), Hide(tears), Plays("bo_loses_them"), Shake(2)),
                At(3.3, Hangs(teeth, Bone.Head, (0, -0.05, 0.14)), Pops(teeth, 0.55, 0.1), Hear("balloon_pop")),
                At(3.6, Slides(onPalm, 0.3, arc: 0.04).By(teeth), Grows(teeth, 1.1, 0.3), Reaches(Bone.RightHand, onPalm.Up(-0.06), 0.25)),
                At(3.9, Stands(onPalm).By(teeth), LooksAt(teeth), Acts(teeth, Chatter), Plays("bo_gummy"), Says("vorla_gasp")),
                At(4.1, Hear("vorla_laugh")),
                // She tries to be serious. It is not funny. It is not funny at all.
                At(4.4, Plays("bo_holds_out"), Wobbles(teeth, 0.12, 1.6, 5)),
                At(5.1, CloseUp(teeth).From(0, above: 2).Room(1.05), LooksAtCamera(), Plays("bo_gives_in"), Says("vorla_laugh")),
                At(5.1, Grows(teeth, 1.3, 0.2), Show(tears), Shake(4)),
                // She and her teeth laugh together, cheek to cheek.
                At(5.5, Slides(atHerCheek, 0.15).By(teeth), Reaches(Bone.RightHand, atHerCheek.Up(-0.08), 0.15), Grows(teeth, 1.45, 0.15)),
                At(5.5, CloseUp(teeth).From(0, above: 2).Room(0.9), Plays("bo_cheek_to_cheek"))
            ),
            lasts: 16,
            [
                Stands(default),
                LetsGo(Bone.RightHand),
                Hide(teeth, tears),
                LooksAway(),
                Plays("laugh"),
                .. Every(4, 16, () => Says("vorla_laugh")),
            ]
        );
    }

    /// <summary>
    /// A pepper pot lands beside her house of cards. She manages to stop her own sneeze, but the
    /// king on top can't stop his and blows the house down, and from then on she sneezes after all.
    /// </summary>
    [Template("Boosters/Sneezing")]
    static SceneObject SneezingGas()
    {
        // The spots are measured from table, so moving the table takes the pepper, the house and
        // the king with it. The turn of -62 faces the card towards the camera, which films from
        // the same angle.
        Spot table = (0, 0, 0.62),
            top = table.Up(TableHigh),
            onTop = top.Up(0.79).Turned(-62),
            stands = top.Shifted(-0.24, 0, -0.14).Turned(-62),
            noseAt = (0, 0.1, 0.2);
        // The king is a group of two cards and a nose. The film shows one card at a time and hides
        // the other, and since the group itself does the moving, the swap can happen anywhere.
        SceneObject pepper = Prop(PepperPot, thrown),
            nose = Prop(RedNose).Hidden(),
            stand = Prop(CardTable, table),
            house = Prop(HouseOfCards, top.Turned(38)),
            calm = Prop(KingOfHearts),
            bursting = Prop(SneezingKing).Hidden(),
            itsNose = Prop(RedNose, (0, 0.008, 0.03)).Hidden(),
            king = Group("King", default, calm, bursting, itsNose).Hidden(),
            spray = Effect(Trace.Spray, onTop.Shifted(0, -0.04, 0.05).Turned(-100), 1.2, "FFF3D0");
        // The house is about 0.64 high and the enlarged card reaches 0.16 below its centre. At
        // 0.79 above the table the king thus stands on the peak, sunk in by a hair.
        king.LocalScale = new(1.5f);
        // The house is a single mesh and can't fall apart. These loose cards wait unseen and take
        // its place at the moment of the sneeze.
        SceneObject[] cards = [.. Enumerable.Range(0, 14).Select(_ => Prop(Card).Hidden())];
        // The pepper needs 0.45 seconds from 0.2 and is set down at 0.69, just before its clink.
        // At 3.55 house, spray and loose cards change over in one moment, so the cues there belong
        // together. Afterwards each sneeze comes 1.15 seconds into a round of 2.6. There are
        // (int)(15 / 2.6) = 5 rounds, so the last sneeze is at 11.55, well within the 16 seconds.
        return Spell(
            "Sneezing",
            Sneezing,
            green,
            Film(
                6.3,
                // The house of cards took her all afternoon. The last card is a king.
                At(
                    0,
                    Medium(house, onTop.Around(0.18)).From(-62, above: 2),
                    Show(stand, house),
                    Grows(stand, new Vector3(1.3f, 1, 1.3f), 0),
                    Plays("bo_builds")
                ),
                At(0, Stands(onTop).By(king), Reaches(Bone.RightHand, onTop.Shifted(0, 0.02, -0.04).Around(0.1), 0.1)),
                At(0.2, Flies(pepper, stands, 0.45, arc: 0.2, spin: 360), Hear("throw")),
                At(0.69, Stands(stands).By(pepper), LetsGo(Bone.RightHand), Plays("bo_admires"), Wobbles(pepper, 0.3, 0.5, 5)),
                At(
                    0.7,
                    Hear("glass_clink"),
                    Burst(Trace.Dust, stands.Up(0.4), 0.5, dust),
                    Burst(Trace.Crumbs, stands.Up(0.4), 0.6, specks)
                ),
                At(1.05, Plays("bo_run_up"), Says("vorla_gasp"), Hangs(nose, Bone.Head, noseAt), Pops(nose, 0.62, 0.4)),
                // She has to sneeze. Not now!
                At(1.65, Plays("bo_stops_it"), Reaches(Bone.RightHand, Bone.Head, 0.1, (0.04, 0.0, 0.24))),
                At(2.3, Plays("bo_stopped_it"), LetsGo(Bone.RightHand), Grows(nose, 0.01, 0.3), Says("vorla_hm")),
                // She has stopped her sneeze, but the king on the card has a nose, too.
                At(2.4, Burst(Trace.Crumbs, onTop.Up(0.1), 0.5, specks)),
                At(2.9, CloseUp(onTop.Around(0.2)).From(-50, above: 2), Hide(calm, nose), Show(bursting), Pops(itsNose, 0.42, 0.5)),
                At(2.9, Plays("bo_hears"), Hear("slide_whistle", 0.5), Wobbles(king, 0.12, 0.7, 4)),
                At(3.55, Show(spray), Hear("vorla_sneeze"), Bang("explosion", 6), Hide(house), Plays("bo_is_sneezed_at")),
                At(3.55, Medium(house, onTop.Around(0.18)).From(-62, above: 2)),
                At(3.55, [.. cards.Select((card, i) => Blown(card, i))]),
                At(
                    4.15,
                    Hide([spray, king, .. cards]),
                    CloseUp().From(0, above: 2),
                    Plays("bo_hearts"),
                    Sticks(cards[0], 1),
                    Sticks(cards[1], -1),
                    Hear("splat", 0.5)
                ),
                // She has seen that it was the king who sneezed.
                At(4.75, Falls(cards[0], (0.3, 0, 0.3), 0.5), Hear("cloth")),
                At(5, Hangs(king, Actor, On(0.36, 1.62, 0.3, -14)), Hide(bursting, itsNose), Show(calm), Plays("bo_accuses")),
                At(5, Reaches(Bone.RightHand, king, 0.1, (0, -0.11, 0)), CloseUp(king).From(0, above: 2), Says("vorla_hm")),
                // The king has to sneeze again.
                At(5.7, Hide(calm), Show(bursting), Pops(itsNose, 0.5, 0.25), Hear("slide_whistle", 0.5), Wobbles(king, 0.12, 0.6, 6)),
                At(5.75, Plays("bo_hears_again"), Says("vorla_gasp"))
            ),
            lasts: 16,
            [
                Plays("bo_sneezes"),
                Hide(stand, pepper, king, cards[0], cards[1]),
                LetsGo(Bone.RightHand),
                .. Every(2.6, 15, () => At(1.15, Says("vorla_sneeze"), Burst(Trace.Dust, face.Up(-0.3), 0.4, dust))),
            ]
        );

        // Places a loose card inside the outline of the house and blows it away behind her. The
        // numbers come from i and not from chance, so the burst is the same each time. Card 7
        // starts 0.38 above the table and 0.21 off the middle, and flies for 0.62 seconds to a
        // depth of -0.9. The higher a card starts, the closer it is to the middle, as in the
        // house. At 4.15, 0.6 seconds after the sneeze, the film hides the cards.
        Cue Blown(SceneObject card, int i) =>
            At(
                0,
                Stands(top.Shifted(i % 3 * 0.05, 0.12 + i % 5 * 0.13, (i % 4 - 1.5) * (0.2 - i % 5 * 0.03)).Turned(-62 + i * 17 % 50))
                    .By(card),
                Spins(card, 0, 0, i * 67 % 180 - 90, 0),
                Flies(
                    card,
                    On(Math.Sin(i * 2.4) * 0.7, 1.1 + i % 5 * 0.28, -0.5 - i % 3 * 0.4),
                    0.5 + i % 3 * 0.12,
                    arc: 0.1 + i % 4 * 0.08,
                    spin: 40 + i * 70 % 300
                )
            );

        // Puts a card over one lens of her glasses; side is 1 or -1 and mirrors both the place and
        // the tilt. The cue that uses it hides the loose cards first, because these two are among
        // them.
        static Cue Sticks(SceneObject card, int side) =>
            At(0, Hangs(card, Bone.Glasses, (side * 0.072, -0.005, 0.1), roll: side * 12), Grows(card, 0.7, 0));
    }

    /// <summary>The potion hits her floor lamp too, and the lamp is the better dancer.</summary>
    [Template("Boosters/Dancing")]
    static SceneObject DancingGas()
    {
        // The lamp stands at beside, and the flask breaks at foot, between the two of them. When
        // she is dipped the lamp moves to leads, and for the kiss she stands at home.
        Spot beside = (-0.78, 0, 0.05),
            foot = beside.Shifted(0.3, 0, 0.2),
            leads = (-0.02, 0, 0.08),
            home = On(0, 0, 0, -100);
        // The lit shade hangs on the plain one, so it follows the neck and only needs to be shown
        // after the kiss. Her hand holds on to neck, the fourth joint of six, which is looked up
        // by its path: renaming the joints would break it.
        SceneObject flask = Prop(PinkFlask, thrown),
            ball = Prop(MirrorBall, (0.45, 2.4, 0.1)).Hidden(),
            lit = Prop(LitShade).Hidden(),
            heart = Prop(StockProps.Heart).Hidden(),
            pout = Prop(StockProps.Pout).Hidden(),
            shade = Prop(LampShade).With(lit),
            lamp = Group("Lamp", beside, Prop(LampFoot), Joints(shade)),
            neck = lamp.Below("Joint/Joint/Joint/Joint")!,
            light = Light("FFC05A", (0.9, 1.3, 0.3), strength: 0.3, reach: 1.5);
        // The mirror ball isn't seen in the film. It gets its beams and changing colours here and
        // is shown once the film is over.
        ball.With(Prop(School.Looks.Beams)).Add(new Gleam { Colors = ["FF5FA8", "FFC23A", "4FC3FF", "B06BFF"], Strength = 1.1f });
        // The flask flies for 0.55 seconds and breaks at that moment. From 1.9 the lamp loops its
        // tango, until the dip at 3.95 gives it another bend. The lamp is scaled to 1.25 for the
        // dip and to 1.04 for the kiss, so the aftermath puts it back to 1, at beside, and starts
        // the tango again. The ball then turns by 5400 degrees in 30 seconds, half a turn each
        // second, and the music starts anew every 0.8 seconds.
        return Spell(
            "Dancing",
            Dancing,
            pink,
            Film(
                6.4,
                At(0, Medium(shade, foot.Around(0.1)).From(-8, above: 2).Room(0.85), Plays("bo_dusts"), Says("vorla_hum_1")),
                At(0, Reaches(Bone.LeftHand, shade, 0.1, (0.2, 0.1, 0.1)), Flies(flask, foot, 0.55, arc: 0.3), Hear("throw")),
                At(0.55, Hide(flask), Bang("glass_break", 2), LetsGo(Bone.LeftHand), Plays("shock_still")),
                At(0.55, Burst(Trace.Splash, foot, 0.5, pink), Burst(Trace.Dust, foot.Up(0.4), 1, pink)),
                // The lamp asks her to dance.
                At(0.95, Acts(lamp, Bends(0, -10, 0.3)), Hear("boing_small"), Plays("bo_is_asked"), Says("vorla_gasp")),
                At(0.95, Medium(shade).From(-4, above: 2)),
                At(1.9, Every(0.8, 3.2, () => Hear("disco_bar"))),
                At(1.9, Acts(lamp, Tango), Plays("bo_tangos"), Reaches(Bone.LeftHand, neck, 0.15, (0.02, 0, 0.03))),
                At(1.9, Wide(shade).From(6, above: 0).Room(0.78)),
                At(3.3, Turns(360, 0.6), Plays("bo_twirls"), LetsGo(Bone.LeftHand), Hear("slide_whistle", 0.6)),
                At(3.95, Stands(On(0, 0, 0.3, -90)), Stands(leads).By(lamp), Grows(lamp, 1.25, 0), Acts(lamp, Bends(0, -20, 0.25))),
                At(3.95, Plays("bo_is_dipped"), Reaches(Bone.LeftHand, neck, 0.15), Bang("boing_small", 3), Says("vorla_gasp")),
                At(3.95, Wide(shade).From(90, above: 2).Room(0.75)),
                // The lamp has led her back to her place. A good dancer deserves a kiss.
                At(
                    4.7,
                    Stands(home),
                    Stands(home.Shifted(-0.36, 0, 0.25).Turned(19)).By(lamp),
                    Grows(lamp, 1.04, 0),
                    LetsGo(Bone.LeftHand, 0)
                ),
                At(4.7, CloseUp(shade).From(0, above: 2).Room(0.9), Acts(lamp, Bends(0, -2, 0.3)), Plays("bo_melts")),
                At(5.1, Hangs(pout, Bone.Head, (0, 0.042, 0.125)), Plays("bo_kisses"), Reaches(Bone.LeftHand, neck, 0.15)),
                At(5.25, Hear("squeak_toy"), Acts(lamp, Bends(-2, 1, 0.15))),
                At(5.6, Hide(pout), Plays("bo_has_kissed"), Show(lit, light), Hear("light_switch")),
                At(5.6, Hangs(heart, Actor, (-0.36, 2.1, 0.1)), Pops(heart, 0.6))
            ),
            // She goes on dancing for so long because in one level he has to carry her cat upstairs in the meantime.
            lasts: 30,
            [
                LooksAway(),
                LetsGo(Bone.LeftHand),
                Stands(default),
                Stands(beside).By(lamp),
                Grows(lamp, 1, 0),
                Acts(lamp, Tango),
                Plays("bo_disco"),
                Show(ball),
                Spins(ball, 0, 5400, 0, 30),
                .. Every(0.8, 30, () => Hear("disco_bar", 0.35)),
            ]
        );
    }

    /// <summary>
    /// Dark fumes end her gardening: a rain cloud appears, her flower wilts, and she dances
    /// stiffly. The cloud gets wet itself and comes to share her umbrella.
    /// </summary>
    [Template("Boosters/WednesdayDancing")]
    static SceneObject WednesdayGas()
    {
        // Flask, cloud and umbrella start hidden and come in on their cues; the flask isn't thrown
        // until 0.4, when the garden has been seen.
        SceneObject flask = Prop(DarkFlask, thrown).Hidden(),
            cloud = Prop(RainCloud, (0, 2.5, 0.1), 1.1).Hidden(),
            flower = Prop(StockProps.Daisy, (0.6, 0, 0.45)),
            umbrella = Prop(School.Looks.Umbrella, (0.24, 1.42, 0.1)).Tipped(0, 8).Hidden();
        // The rain is the cloud's first child, and the film starts it as cloud.Child(0). Anything
        // attached to the cloud before it would be shown in its place.
        cloud.With(Effect(Trace.Rain, color: water));
        // A cold light that joins the scene at 1.1, when her face goes blank.
        var dusk = Light("8E86C8", (0, 1.9, 1), strength: 0.7, reach: 3);
        // The flask flies from 0.4 to 0.9 and breaks on landing. The cloud rises to 2.75 to make
        // room for the umbrella, slips out to the side at 4.7, and comes in under the edge at
        // 4.95. Since it ends up beside her, the aftermath moves it back above her head as it
        // hides the umbrella. Her 50 gloomy steps, 0.4 seconds apart, fill the 20 seconds.
        return Spell(
            "WednesdayDancing",
            WednesdayDancing,
            gloom,
            Film(
                6.4,
                At(0, Wide(atHerFeet, flower).From(20), Plays("bo_gardens"), Says("vorla_hum_1"), Pops(flower)),
                At(0.4, Flies(flask, atHerFeet, 0.5, arc: 0.3), Hear("throw")),
                At(0.9, Hide(flask), Bang("glass_break", 2), Burst(Trace.Dust, (0, 0.3, 0.3), 1.3, gloom)),
                At(1.1, Plays("bo_deadpan"), Show(dusk)),
                At(1.4, Medium(cloud).From(12, above: 2), Pops(cloud, 1.1), Hear("boing_small")),
                At(1.9, Hear("thunder"), Flash(), Show(cloud.Child(0)), Drenched(0.5)),
                At(2.7, Wide(cloud, flower).From(15).Room(0.92), Plays("stiff_dance")),
                At(2.7, Every(0.4, 1, () => Hear("gloomy_step"))),
                At(2.9, Spins(flower, 0, 0, -78, 0.6), Stain("8a7a60", seconds: 0.6).By(flower), Hear("fall_whistle", 0.6)),
                // She has brought an umbrella.
                At(3.8, Medium(cloud).From(4, above: 0), Plays("bo_shelters"), Reaches(Bone.RightHand, umbrella, 0.1)),
                At(3.8, Pops(umbrella, 1, 0.3), Hear("cloth"), Moves(cloud, (0.1, 2.75, 0.1), 0.2)),
                // The cloud doesn't like getting wet, either.
                At(4.7, Moves(cloud, (-0.95, 2, 0.1), 0.25), Grows(cloud, 0.74, 0.4)),
                At(4.95, Moves(cloud, (-0.4, 1.6, 0.12), 0.3), Hear("boing_small")),
                At(5, CloseUp(On(-0.4, 1.6, 0.12).Around(0.24), On(0.1, 2.15, 0.1).Around(0.22)).From(0, above: 0)),
                At(5.3, Plays("bo_shares"), LooksAtCamera(), Wobbles(cloud, 0.1, 0.6, 5))
            ),
            lasts: 20,
            [Plays("stiff_dance"), Hide(umbrella), Moves(cloud, (0, 2.4, 0.1), 0.5), .. Every(0.4, 20, () => Hear("gloomy_step", 0.3))]
        );
    }

    /// <summary>A bucket of ice turns her into a snowy mountain, so a penguin climbs her.</summary>
    [Template("Boosters/IceBucketBooster")]
    static SceneObject IceBucket()
    {
        // The ice is a child of the bucket and tips with it, but can be hidden apart from it once
        // it is poured. The falling drop is one more ice cube, which warns her before the rest
        // comes down.
        SceneObject ice = Prop(HeapOfIce),
            bucket = Prop(Bucket, (0, 2.36, 0.05), 1.25).With(ice),
            // There are two small bunches of balloons, because there is little room below a ceiling.
            balloons = Group(
                "Balloons",
                (0, 2.5, -0.04),
                Prop(StockProps.Balloons, (-0.17, 0, 0), 0.52).Tipped(0, 34),
                Prop(StockProps.Balloons, (0.17, 0, 0), 0.52).Tipped(0, -34)
            ),
            penguin = Prop(Teaser.GuestLooks.Penguin, (0, 2.36, 0.06), 1.25),
            flag = Prop(SummitFlag),
            selfie = Prop(CatMode.CatLooks.SelfieStick).Hidden(),
            snow = Prop(SnowCap).Hidden(),
            drop = Prop(IceCube, (0, 2.2, 0.05), 0.6).Hidden(),
            pour = Effect(Trace.Douse, (0, 2.38, 0)),
            puddle = Effect(Trace.Puddle, (0, 0.01, 0.1), 1.4, water);
        // These spots aren't measured from her feet. The summit is relative to the bone of her
        // hair, and the other two are relative to the penguin, which carries the flag from the
        // bucket to the top.
        Spot summit = (-0.06, 0.275, 0),
            inBucket = (0.09, 0.12, -0.02),
            inFlipper = (0.12, 0.02, 0.05);
        // The bucket tips from 1.45 to 1.85, and the water follows at 1.95. Cues carry their own
        // times, so the ones at 2.05 may stand after those at 2.25. Seven cubes spring away 53
        // degrees apart, each 0.05 seconds after the last, and land 0.45, 0.6 or 0.75 from her.
        // The penguin sticks to the bucket while it tips, jumps at 2.2, and hangs on her hair from
        // 2.7. The flag hangs on the penguin, so it has to be hidden with it afterwards, along
        // with selfie and snow.
        return Spell(
            "IceBucketBooster",
            Enemy_States.IceBucketBooster,
            water,
            Film(
                6,
                At(
                    0,
                    CloseUp(penguin, On(0, 2.85, 0).Around(0.1)).From(20, above: -4).Room(0.9),
                    Plays("nails"),
                    Show(balloons, bucket, penguin),
                    Hangs(flag, penguin, inBucket),
                    Hear("slide_whistle", 0.6),
                    Wobbles(balloons, 0.06, 3.6, 1.4)
                ),
                At(0.5, FliesOnto(drop, Bone.Head, 0.25, arc: 0, above: 0.35)),
                At(0.75, Flies(drop, (0.4, 0, 0.4), 0.6, arc: 0.5), Hear("drip"), Plays("bo_looks_up"), Says("vorla_hm")),
                // The penguin leans out of the bucket to see what is down there.
                At(0.9, Slides((0, 2.42, 0.08), 0.3).By(penguin), Spins(penguin, 24, 0, 0, 0.3)),
                At(
                    1.45,
                    Sticks(penguin, bucket),
                    Spins(bucket, 0, 0, 130, 0.4),
                    Moves(bucket, (0.2, 2.47, 0.05), 0.4),
                    Hear("fall_whistle", 0.6)
                ),
                At(1.95, Show(pour), Hide(ice), Bang("splash_big", 5), Plays("flail"), Says("vorla_scream")),
                At(2.05, Burst(Trace.Splash, (0, 0, 0), 1.2), Show(puddle)),
                At(2.25, Hangs(snow, Bone.Hair), Pops(snow)),
                At(
                    2.05,
                    [
                        .. Enumerable
                            .Range(0, 7)
                            .Select(i =>
                                Flies(Prop(IceCube, face).Hidden(), On(0, 0, 0, i * 53).Ahead(0.45 + i % 3 * 0.15), 0.6).After(i * 0.05)
                            ),
                    ]
                ),
                At(2.2, FliesOnto(penguin, Bone.Hair, 0.4, arc: 0.1, above: 0.3)),
                At(
                    2.7,
                    Hide(pour, bucket, balloons),
                    Hangs(penguin, Bone.Hair, summit.Turned(-34)),
                    Hangs(flag, penguin, inFlipper),
                    Hear("boing_small"),
                    Wobbles(penguin, 0.2, 0.5, 5),
                    Plays("bo_is_climbed"),
                    Says("vorla_brr")
                ),
                // The penguin has found a snowy mountain that nobody has climbed yet.
                At(2.7, CloseUp(penguin, flag).From(8, above: 3).Room(0.8)),
                At(3.25, Hangs(penguin, Bone.Hair, summit.Turned(8))),
                At(3.35, Hangs(flag, penguin, inFlipper.Up(0.07)), Hear("slide_whistle", 0.5)),
                At(3.95, Hangs(flag, penguin, inFlipper.Up(-0.06)), Hear("ice_crack"), Shake(4), Plays("bo_is_conquered")),
                // On top of the snow on her head, the penguin takes a selfie.
                At(5, Hangs(selfie, penguin, On(-0.13, 0.09, 0.05, 180), roll: -70), Pops(selfie, 0.65, 0.15), Hear("squeak_toy")),
                At(
                    5.45,
                    Flash(),
                    Hear("camera"),
                    CloseUp(On(0, 2.42, 0).Around(0.08)).From(0, above: 2),
                    Plays("bo_says_cheese"),
                    Wobbles(penguin, 0.1, 0.5, 5)
                )
            ),
            lasts: 24,
            [Plays("shiver"), Hide(penguin, flag, selfie, snow), .. Every(5, 24, () => Says("vorla_brr"))]
        );
    }

    // -- shared by all boosters

    static Cue[] Every(double pause, double seconds, Func<Cue> cue) =>
        [.. Enumerable.Range(0, (int)(seconds / pause)).Select(i => cue().After(i * pause))];

    /// <param name="lasts">How many seconds the effect lasts after the film.</param>
    static SceneObject Spell(string name, Enemy_States does, Color fumes, Reel film, double lasts, Cue[] afterwards)
    {
        // The spell works once this area touches her. It is so wide that she can't run out of it first.
        var place = LevelWords.Volume(name, default, new(5, 2, 5));
        // The area is a fixed body, so it stays where the booster is placed.
        place.Add(new Body { IsFixed = true });
        // The collider comes with a timer of 0.3 seconds.
        place.Add(new EnableCollider { timer = 0.3f });
        // Added before the films, since their calls need it as their target.
        var spell = place.Add<BoosterSpell>();
        // Puts a short prologue before the film: the spell takes the screen and she goes to her
        // default place. The film's own cues come after it, as several films move her in their
        // first moment and would otherwise be undone. The length stays that of the film.
        var struck = Film(film.Seconds, [At(0, Calls(Call.To(spell, s => s.TakeScreen())), Stands(default)), new(film.Beats)])
            .On(new Punchline { takesScreen = true, handsBack = true }, "Film");
        // The link between the two halves: without this call the spell isn't told that the film is
        // over.
        struck.onEnd.Add(Call.To(spell, s => s.GoOn()));
        // Leads her to the booster and plays the film there. She is kept busy for film and
        // aftermath together, which for the laughing gas is 6.2 + 16 = 22.2 seconds, so a longer
        // film also lengthens the whole task.
        place.Add(
            new RedirectToMe
            {
                myRedirectType = RedirectType.BoosterRedirect,
                punchline = struck,
                animationOnReachNavigationPoint = does,
                navigationEndCameraAngle = new(10, 200, 0),
                navigationEndCameraPosition = new(0, 1.6f, -2.7f),
                fieldOfViewOnReachDistractPoint = 50,
                timeForDoingTask = film.Seconds + (float)lasts,
                shouldContinueMovementOnReachNavigation = true,
            }
        );

        // A second Punchline, built without takesScreen because the player has control again while
        // it runs.
        spell.afterwards = Film(lasts, afterwards).On(new Punchline(), "Afterwards");
        // The fumes are added to the aftermath's object and not to place, so they belong to the
        // effect and not to the film. They get half a second's delay.
        spell.afterwards.Object.Add(
            new BoostersParticleEnable { particleSystemToEnable = Effect(Trace.Stink, (0, 0.2, 0), 0.7, fumes), delayToEnable = 0.5f }
        );
        // Offers the camera seven views around her, at -120 to 120 degrees in steps of 40 and 1.8
        // away from her. The ray starts at her chest, and its mask holds the layer of the
        // surroundings, so walls count and she herself needn't.
        spell.afterwards.Object.Add(
            new SecondaryCamPositionsUpdater
            {
                RaycastPos = Group("Her chest", (0, 1.35, 0)),
                CameraPositions = [.. Enumerable.Range(-3, 7).Select(i => Group("View", On(0, 1.6, 0, i * 40).Ahead(1.8)))],
                layerContainingObjects = Layers.Mask(Constant.LAYER.ENVIRONMENT),
            }
        );
        // This and the next two are hidden objects with one component each. The spell holds them
        // separately, so that resetting her, sending her after him and removing the booster can
        // happen at different times.
        spell.recovery = new SceneObject("Recovery").Hidden().With(new ResetAI());
        spell.revenge = new SceneObject("Revenge").Hidden().With(new EnableTeacherChase());
        // Points at the whole place, and so covers the area together with what belongs to it.
        spell.removal = new SceneObject("Removal").Hidden().With(new DisablePoint { obj = place });
        // Comes last, when props, films and the three hidden objects have been made. The templates
        // don't hand their props to place themselves.
        Reel.Gather(place);
        return place;
    }
}
