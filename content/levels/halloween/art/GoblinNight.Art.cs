/*
 * Builds the goblin and his market stall as scene objects, and holds the mesh recipes for them and
 * for the level's graves, ghost, tripwire and pumpkins. Methods that return a SceneObject assemble
 * props and hang behaviour on them, while those that take a MeshBuilder only add shapes to it, and
 * Prop is given such a method by name. In the recipes, Use sets the material for the shapes after
 * it, so the order of lines matters, and At, Tipped and Stretched hold until their using ends.
 * Both goblin heads start from the same Skull and add their own face. Stall reads the seller's
 * models and position as it runs, so he must be complete and in place before he is passed in.
 */
using Content.Gags;
using Content.Pictures;
using static Content.Levels.LevelWords;
using static Content.People.Forms;

namespace Content.Levels;

/// <summary>Models unique to this level: the goblin, the pumpkin that she falls into, and the graves.</summary>
static partial class GoblinNight
{
    // -- the goblin

    /// <summary>The goblin sits with his legs hanging over the edge.</summary>
    static SceneObject Goblin(Spot at, bool watches = true)
    {
        // `StretchOnEnable` always ends at this width.
        const float Width = 0.29f;
        // The head is enlarged by 1 / 0.29, about 3.45, and the group round it is shrunk to 0.29,
        // so it shows at its true size. A change to only one of the two would leave the head too
        // big or too small once the stretch ends.
        var grin = Group("Grin", default, Prop(Head, size: 1 / Width));
        grin.LocalScale = new(Width);
        // The stretch starts switched off, so the head keeps its normal shape until something
        // enables it.
        grin.Add(new StretchOnEnable { Enabled = false });
        // The head has a group of its own, so that turning it to look at something and stretching
        // the grin inside it act on different objects.
        var head = Group("Head", (0, 0.36, 0), grin);
        // Head and arm are children of the belly. A clip that moves the belly therefore carries
        // both along, and the clips reach the arm by the path Belly/Arm.
        var goblin = Group("Goblin", at, Prop(Belly).With(head, Prop(Arm, (0.17, 0.22, 0.02))));
        goblin.Add(new Animator { Rules = manners });
        if (watches)
            goblin.Add(new MakeMySelfLookToObject { myHead = head });
        return goblin;
    }

    /// <summary>
    /// The goblin does nothing yet when this is called. The result is a separate object, named
    /// after the state, whose handler holds both the goblin and the state he is to take.
    /// </summary>
    static SceneObject Acting(SceneObject goblin, GoblinAnimation what) =>
        new SceneObject(what.ToString()).With(new GoblinAnimationHandler { goblin = goblin, goblinAnimationState = what });

    /// <summary>
    /// Each rule leads from a trigger to a state and on to a clip name, as in AskingForGold, Asks,
    /// asks. The name must match an arm of the switch, because an unknown one, like waits, gets the
    /// idle sway without any error. That sway ends on the pose it began with, so its loop has no
    /// jump. The clip takes is two hops, 0.25 and then 0.18 high, landing at 0.4 and 0.8 seconds.
    /// </summary>
    static readonly AnimatorRules manners = AnimatorRules.Read(
        "Goblin",
        """
        trigger AskingForGold TakingGoldMedalion TellingNextStep
        on:AskingForGold Asks = asks
        on:TakingGoldMedalion Takes = takes
        on:TellingNextStep Tells = tells
        Idle = waits
        """,
        name =>
            PartsClip.Read(
                name,
                name switch
                {
                    "asks" =>
                        "0 Belly/Arm turn 0 0 0 | .3 Belly/Arm turn -30 0 0 | .6 Belly/Arm turn 0 0 0 | .9 Belly/Arm turn -30 0 0 | 1.3 Belly/Arm turn 0 0 0",
                    "takes" =>
                        "0 Belly at 0 0 0 | .2 Belly at 0 .25 0 out | .4 Belly at 0 0 0 in | .6 Belly at 0 .18 0 out | .8 Belly at 0 0 0 in",
                    "tells" =>
                        "0 Belly/Arm turn 0 0 0 | .3 Belly/Arm turn -70 0 0 back | 1.6 Belly/Arm turn -70 0 0 | 2 Belly/Arm turn 0 0 0",
                    _ => "loop | 0 Belly turn 0 0 -4 | 1 Belly turn 0 0 4 | 2 Belly turn 0 0 -4",
                }
            )
    );

    static readonly Material marketGlow = new("Goblin at the market") { Tint = "60D0FF", Glow = 0.3f };

    /// <summary>
    /// The goblin's barrel and his counter. When he comes back, he has grown, glows like a glow-worm, and has a stock of pumpkins.
    /// </summary>
    static SceneObject Stall(SceneObject seller)
    {
        // The single pumpkin and the stock take turns: the stock is built hidden and is switched
        // on in the same level that disables the single one.
        SceneObject single = Prop(Pumpkin, (0.7, 0.22, 0.2), 0.8),
            stock = Group(
                "Stock",
                default,
                Prop(Pumpkin, (-0.75, 0.26, 0.1)),
                Prop(Pumpkin, (0.8, 0.26, 0)),
                Prop(Pumpkin, (-0.75, 0.68, 0.1), 0.7)
            );
        var whole = Group("Stall", stall, Prop(Barrel), Prop(Counter, (0, 0, 0.42)), single, stock.Hidden());
        single.Add(
            new ScaleUpDown
            {
                targetScale = new(0.92f),
                scaleDuration = 0.9f,
                delayDuration = 0.2f,
            }
        );
        // Four components from here on wait for level 1 of Market, and together they make one
        // change: pumpkin gone, stock shown, seller glowing, seller grown. Their episode and level
        // must stay equal.
        single.Add(new DisableMe { epNum = Market, levelNum = 1 });
        whole.Add(
            new EventsInLevel { levels = [new() { currentEpisode = Market, currentLevel = 1 }], sceneEvent = new(Call.Switch(stock, true)) }
        );
        // The two lists go together by position, with one marketGlow for each model of the seller.
        // They are collected now, so a model added to him later is in neither.
        whole.Add(
            new MaterialChange
            {
                epNum = Market,
                lvlNum = 1,
                ObjToChangeMat = [.. seller.AllInChildren<Model>()],
                materialToApply = [.. seller.AllInChildren<Model>().Select(_ => marketGlow)],
            }
        );
        // Position and angles are copied from where the seller is now, so that he grows to 1.25 on
        // the spot.
        seller.Add(
            new ScaleForLevel
            {
                episodeNum = Market,
                levelNum = 1,
                updatedPos = seller.LocalPosition,
                updatedAngle = seller.LocalAngles,
                updatedScale = new(1.25f),
            }
        );
        return whole;
    }

    // -- shapes

    /// <summary>The material of the graves and the goblin. It glows a little, because no lamp lights this corner of the garden.</summary>
    static readonly Material moonlit = new("Moonlit") { Roughness = 0.9f, Glow = 0.16f };

    static void Mound(MeshBuilder m)
    {
        // The heap is centred on the ground, so only its upper half, about 0.18, shows above the
        // grass.
        m.Use(moonlit, "8A6044");
        m.Puff(0, 0, 0, 0.8, 0.36, 1.3, 2.4, 5);
    }

    /// <summary>The ghost. It is modelled facing backwards, because `BillboardSprite` turns a model's back to the camera.</summary>
    static void Sheet(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, "B8C8E8");
        (double, double)[] drape = [(0, 0.06), (0.27, 0), (0.22, 0.25), (0.2, 0.48), (0.16, 0.6), (0.08, 0.67), (0, 0.69)];
        // The radius swings by 5 percent seven times in a turn, which gives the sheet its folds.
        // The 7 has to stay a whole number, or the edges would not meet after a full turn.
        m.Lathe(0, 0, 0, drape, 28, angle => 1 + 0.05 * Math.Sin(angle * 7), exact: true);
        foreach (var side in BothSides)
            m.Tube(Curve.Through(3, (side * 0.17, 0.33, 0), (side * 0.3, 0.38, -0.03), (side * 0.36, 0.5, -0.05)), 0.05);
        m.Use(Surfaces.Matt, Palette.Ink);
        // Eyes and mouth have a negative z because that is the front of this backward model.
        foreach (var side in (ReadOnlySpan<double>)[-0.07, 0.07])
            m.Puff(side, 0.5, -0.185, 0.07, 0.1, 0.04, 2, 3);
        m.Puff(0, 0.36, -0.21, 0.08, 0.11, 0.04, 2, 3);
    }

    static void Stone(MeshBuilder m)
    {
        m.Use(moonlit, "8C90A0");
        // Slab and rounded top lean back together. The moss comes after the scope has closed, so
        // it stays level with the ground.
        using (m.Tipped(0, 0, 0, pitch: -9))
        {
            m.Box(0, 0, 0, 0.62, 0.72, 0.14, 0.03);
            // The centre of this shape lies on the slab's upper edge, 0.72, and its width and
            // depth are the slab's, so its upper half forms the round top.
            m.Puff(0, 0.72, 0, 0.62, 0.5, 0.14, 2.6, 5);
        }
        m.Use(Surfaces.Matt, Palette.Moss);
        m.Puff(-0.24, 0.05, 0.08, 0.3, 0.2, 0.1, 2, 4);
    }

    static void Hole(MeshBuilder m)
    {
        m.Use(moonlit, "3E2A1E");
        m.Puff(0, 0, 0, 0.62, 0.05, 1.05, 2.4, 5);
        // The earth dug out of the grave. Until he digs there, a mound covers most of it.
        m.Use(moonlit, "8A6044");
        // Sixteen clods lie evenly on an oval, 0.34 to the sides and 0.56 lengthwise, which
        // follows the rim of the hole. Their differing sizes hide the regular spacing.
        for (var i = 0; i < 16; i++)
            m.Ball(Math.Sin(i * Math.Tau / 16) * 0.34, 0.01, Math.Cos(i * Math.Tau / 16) * 0.56, m.Between(0.13, 0.22), 2);
    }

    /// <summary>The material of the tripwire. It glows a little, because bare metal would only mirror the purple hall.</summary>
    static readonly Material steelAtNight = new("Steel at night") { Roughness = 0.45f, Glow = 0.4f };

    static void Wire(MeshBuilder m) => Strung(m, pulled: 0);

    static void TautWire(MeshBuilder m) => Strung(m, pulled: 0.27);

    /// <summary>
    /// Both wires come from here, so their ends meet the same two pegs at 0.6 to either side. Only
    /// the inner points move with pulled: at 0.27 the middle is pushed out by 0.243 and the points
    /// beside it by 0.108, while at 0 the wire just sags from 0.24 to 0.21.
    /// </summary>
    static void Strung(MeshBuilder m, double pulled)
    {
        m.Use(steelAtNight, "9FB6CC");
        // The wire sags, and bends round the shin that pulls it.
        m.Tube(
            Curve.Through(
                5,
                (-0.6, 0.24, 0),
                (-0.3, 0.215, pulled * 0.4),
                (-0.08, 0.21, pulled * 0.9),
                (0.08, 0.21, pulled * 0.9),
                (0.3, 0.215, pulled * 0.4),
                (0.6, 0.24, 0)
            ),
            0.006
        );
        m.Use(Surfaces.Gloss, Palette.Tomato);
        foreach (var side in (ReadOnlySpan<double>)[-0.6, 0.6])
            m.Lathe(side, 0, 0, [(0.02, 0), (0.028, 0.26), (0.045, 0.28), (0, 0.31)], 10);
    }

    static void Barrel(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Oak);
        m.Lathe(0, 0, 0, [(0.24, 0), (0.31, 0.28), (0.26, 0.58), (0, 0.58)], 18);
        m.Use(Surfaces.Metal, Palette.Iron);
        // The hoops share one radius, that of the wood at height 0.44: 0.31 - 0.05 * 0.16 / 0.3,
        // or about 0.283. At 0.13 the wood is only 0.2725 wide, so the lower hoop stands out by a
        // hundredth.
        foreach (var height in (ReadOnlySpan<double>)[0.13, 0.44])
            m.Tube(Curve.Ring(0, height, 0, 0.283, 18), 0.014, closed: true);
    }

    static void Counter(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Pine);
        m.Box(0, 0, 0, 0.7, 0.56, 0.2, 0.01);
        m.Use(Surfaces.Fabric, Palette.Plum);
        // A box stands on its y, so the cloth begins at 0.56, where the counter ends. It overhangs
        // by 0.05 at each side and 0.06 at front and back.
        m.Box(0, 0.56, 0, 0.8, 0.04, 0.32, 0.012);
        m.Use(Surfaces.Glow, Palette.Gold);
        m.Puff(0, 0.3, 0.1, 0.26, 0.26, 0.03, 2, 5);
    }

    const string Skin = "86C04A";

    static void Belly(MeshBuilder m)
    {
        m.Use(moonlit, Skin);
        m.Puff(0, 0.14, 0, 0.34, 0.32, 0.3, 2, 14);
        // This arm is part of the body and never moves by itself. The other one is a separate
        // prop, because the clips turn it.
        m.Tube(Curve.Through(5, (-0.15, 0.22, 0.02), (-0.26, 0.12, 0.04), (-0.17, 0.04, 0.12)), 0.03, 12);
        foreach (var side in BothSides)
        {
            // The knees bend at z 0.26 and the shins drop below zero, so the origin is the seat.
            // The feet reach about 0.175 under it and need that much room in front of the ledge.
            m.Tube(Curve.Through(5, (side * 0.1, 0.04, 0.05), (side * 0.12, 0.05, 0.26), (side * 0.13, -0.12, 0.3)), 0.034, 12);
            m.Puff(side * 0.14, -0.14, 0.36, 0.1, 0.07, 0.2, 2, 8);
        }
        m.Use(Surfaces.Matt, Palette.Wine);
        // Trousers, waistcoat and belt are slightly larger shapes laid over the skin. Changing the
        // belly's size means changing theirs too, or the skin will poke through.
        m.Puff(0, 0.06, 0, 0.365, 0.2, 0.325, 2.2, 12);
        // A waistcoat that will never close over that belly.
        m.Use(Surfaces.Satin, Palette.Teal);
        foreach (var side in BothSides)
            m.Puff(side * 0.105, 0.19, -0.005, 0.165, 0.23, 0.3, 2.4, 12);
        m.Use(Surfaces.Metal, Palette.Gold);
        // The upper button sits 0.012 further back than the lower one, following the curve of the
        // belly.
        foreach (var side in BothSides)
            for (var button = 0; button < 2; button++)
                m.Ball(side * 0.065, 0.17 + button * 0.055, 0.143 - button * 0.012, 0.026, 5);
        m.Use(Surfaces.Satin, "5A3420");
        m.Tube(Curve.Ring(0, 0.115, 0, 0.178, 36, 0.158), 0.017, 10, closed: true);
        m.Use(Surfaces.Metal, Palette.Gold);
        m.Puff(0, 0.115, 0.172, 0.07, 0.055, 0.02, 5, 4);
    }

    /// <summary>The goblin's arm, held out for the coin.</summary>
    static void Arm(MeshBuilder m)
    {
        m.Use(moonlit, Skin);
        // The arm starts at the origin, which is the shoulder, so a turn in a clip swings the
        // whole limb from there.
        m.Tube(Curve.Through(5, (0, 0, 0), (0.1, -0.08, 0.06), (0.19, -0.04, 0.17)), 0.03, 12);
        m.Puff(0.21, -0.04, 0.2, 0.11, 0.05, 0.11, 2, 8);
        // Three fingers lie 0.034 apart, at x 0.181, 0.215 and 0.249. The thumb is the shape after
        // the loop.
        for (var finger = -1; finger <= 1; finger++)
            m.Puff(0.215 + finger * 0.034, -0.032, 0.262, 0.034, 0.036, 0.085, 2, 6);
        m.Puff(0.152, -0.025, 0.2, 0.035, 0.035, 0.075, 2, 6);
    }

    static void Head(MeshBuilder m)
    {
        Skull(m, moonlit);
        foreach (var side in BothSides)
        {
            Eye(m, side, 0.105);
            m.Use(Surfaces.Matt, Palette.Ink);
            // The brow is lower at the nose, 0.165, than at its outer end, 0.2, which gives him
            // his sly look.
            m.Bar((side * 0.035, 0.165, 0.17), (side * 0.145, 0.2, 0.13), 0.013);
            m.Use(Surfaces.Matt, Palette.Ivory);
            m.Puff(side * 0.06, -0.005, 0.165, 0.028, 0.05, 0.016, 2, 2);
        }
        m.Use(Surfaces.Matt, Palette.Ink);
        m.Tube(
            Curve.Through(4, (-0.14, 0.035, 0.122), (-0.08, -0.018, 0.146), (0, -0.03, 0.15), (0.08, -0.018, 0.146), (0.14, 0.035, 0.122)),
            0.013
        );
    }

    /// <summary>The goblin's head while he laughs, with his eyes screwed up and his mouth open from ear to ear.</summary>
    static void LaughingHead(MeshBuilder m)
    {
        // The skull is the same as in the ordinary head, so hat, ears and nose stay where they are
        // when one head takes the other's place.
        Skull(m, Surfaces.Satin);
        m.Use(Surfaces.Matt, "2C3A1A");
        foreach (var side in BothSides)
        {
            m.Tube(Curve.Through(6, (side * 0.04, 0.1, 0.17), (side * 0.088, 0.14, 0.163), (side * 0.138, 0.095, 0.132)), 0.011, 10);
            // The swell makes the brow half as thick at its ends and 1.2 times as thick in the
            // middle, where the sine is 1.
            m.Tube(
                Curve.Through(6, (side * 0.035, 0.165, 0.155), (side * 0.09, 0.195, 0.13), (side * 0.145, 0.165, 0.105)),
                0.019,
                10,
                swell: along => 0.5 + 0.7 * Math.Sin(along * Math.PI)
            );
        }
        m.Use(Surfaces.Matt, "4A1420");
        // Mouth, tongue and teeth are centred further and further forward, at 0.118, 0.135 and
        // 0.155, so that each shows in front of the one before.
        m.Puff(0, -0.035, 0.118, 0.25, 0.15, 0.1, 2, 12);
        m.Use(Surfaces.Satin, "F0606A");
        m.Puff(0, -0.075, 0.135, 0.14, 0.06, 0.08, 2, 8);
        m.Use(Surfaces.Gloss, Palette.Ivory);
        foreach (var side in BothSides)
            m.Puff(side * 0.062, 0.012, 0.155, 0.036, 0.06, 0.026, 2.4, 6);
    }

    static readonly Material tenPrint = Lettered("10", Palette.Ink);

    /// <summary>A ten on a stick, like the scores that judges hold up. The origin is where a hand holds the stick.</summary>
    static void Ten(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Oak);
        m.Bar((0, -0.08, -0.01), (0, 0.16, -0.01), 0.018);
        m.Use(Surfaces.Satin, Palette.Plum);
        m.Puff(0, 0.32, 0, 0.4, 0.4, 0.035, 2, 14);
        m.Use(Surfaces.Satin, Color.White);
        m.Puff(0, 0.32, 0.01, 0.34, 0.34, 0.035, 2, 14);
        m.Use(tenPrint, Color.White);
        // The print lies at 0.032, just in front of the white disc, whose face is at 0.01 + 0.035
        // / 2 = 0.0275.
        m.Picture(0, 0.32, 0.032, 0.66, 0.22, new(0, 0, 1, 1));
    }

    static void Eye(MeshBuilder m, double side, double size)
    {
        m.Use(Surfaces.Glow, "FFE45A");
        m.Ball(side * 0.085, 0.125, 0.135, size, 9);
        m.Use(Surfaces.Matt, Palette.Ink);
        // The pupil follows the size of the eye. For 0.105 its centre is at 0.1825, and the ball's
        // front is at 0.1875, so it is sunk in with only its face showing.
        m.Puff(side * 0.08, 0.122, 0.13 + size / 2, 0.026, 0.056, 0.02, 2, 3);
    }

    /// <summary>The goblin's head and hat, but not his face.</summary>
    static void Skull(MeshBuilder m, Material skin)
    {
        m.Use(skin, Skin);
        m.Puff(0, 0.06, 0, 0.42, 0.33, 0.34, 2, 16);
        m.Puff(0, -0.09, 0.06, 0.2, 0.1, 0.17, 2, 8);
        foreach (var side in BothSides)
        {
            m.Puff(side * 0.12, 0.01, 0.075, 0.16, 0.13, 0.15, 2, 9);
            // The roll changes sign with the side, so that the ears mirror each other. Inside this
            // scope, up means outwards along the ear.
            using (m.Tipped(side * 0.18, 0.08, 0, roll: -side * 68))
            {
                m.Use(skin, Skin);
                // The ear is turned as a round shape and then flattened to 0.35 of its depth.
                using (m.Stretched(1, 1, 0.35))
                    m.Lathe(0, 0, 0, Curve.Soft(5, (0.045, 0), (0.09, 0.09), (0.05, 0.22), (0, 0.34)), 28, exact: true);
                m.Use(skin, "E89A80");
                m.Puff(0, 0.13, 0.022, 0.085, 0.21, 0.025, 2, 10);
                // The skin colour is put back for the next round, which begins with a cheek and
                // sets no material first. Without this the second cheek would be as pink as the
                // inside of the ear.
                m.Use(skin, Skin);
            }
        }
        // A nose with a fat tip, and a wart on the tip.
        m.Use(skin, "73AC3E");
        m.Tube(Curve.Through(6, (0, 0.09, 0.13), (0, 0.1, 0.21), (0, 0.055, 0.27)), 0.04, 14, swell: along => 0.8 + 0.3 * along);
        m.Ball(0, 0.04, 0.275, 0.115, 10);
        m.Use(skin, "B4DC6A");
        m.Ball(0.035, 0.075, 0.31, 0.026, 5);
        // Somebody has sat on his hat.
        m.Use(Surfaces.Matt, Palette.Plum);
        m.Lathe(0, 0.185, -0.02, Curve.Soft(3, (0, 0), (0.22, 0.002), (0.27, 0.012), (0.22, 0.026), (0.1, 0.05)), 40, exact: true);
        // The crown tapers from 1.02 to 0.12 of its thickness while its path bends over to one
        // side, so the tip flops.
        m.Tube(
            Curve.Through(7, (0, 0.19, -0.02), (0, 0.31, -0.03), (-0.03, 0.42, -0.04), (-0.1, 0.5, -0.04), (-0.19, 0.51, -0.03)),
            0.145,
            24,
            swell: along => 1.02 - 0.9 * along
        );
        m.Use(Surfaces.Satin, Palette.Sun);
        m.Tube(Curve.Ring(0, 0.232, -0.021, 0.142, 36), 0.015, 10, closed: true);
        m.Puff(0, 0.235, 0.127, 0.07, 0.06, 0.02, 5, 4);
    }

    /// <summary>A pumpkin that has swallowed a head, with the face looking out of its mouth. The origin is the neck.</summary>
    static void GreedyPumpkin(MeshBuilder m)
    {
        // Back moves the pumpkin behind the neck, so that the face can fill the mouth. Middle is
        // the height of the mouth's centre and Gape is half its height, so it is open from -0.09
        // to 0.32.
        const double Back = 0.1,
            Middle = 0.115,
            Gape = 0.205;
        // The outline runs from the bottom to the top, with x as the radius. Wide relies on the
        // heights rising until they are past the mouth.
        var side = Curve.Through(
            6,
            (0.1, -0.2, 0),
            (0.26, -0.16, 0),
            (0.35, 0, 0),
            (0.37, 0.18, 0),
            (0.33, 0.38, 0),
            (0.22, 0.52, 0),
            (0.08, 0.56, 0),
            (0, 0.53, 0)
        );
        m.Use(Surfaces.Satin, Palette.Orange);
        // The grid has one row for each point of the outline, so v times the last index is a whole
        // number but for rounding errors. Math.Round removes those, where a bare cast could drop
        // to the row below.
        m.Sheet(64, side.Length - 1, (u, v) => Peel(u, side[(int)Math.Round(v * (side.Length - 1))], 1));
        m.Use(Surfaces.Matt, "FFC45A");
        // The inner wall has 0.93 of the radius and is flipped to face inwards, where it can be
        // seen through the mouth.
        m.Sheet(24, side.Length - 1, (u, v) => Peel(u, side[(int)Math.Round(v * (side.Length - 1))], 0.93), flipped: true);
        var lip = new Vector3[28];
        for (var i = 0; i < lip.Length; i++)
        {
            // The lip follows the same ellipse that Peel leaves open. At i = 0 it is at height
            // 0.115 and angle 0.49, the corner of the mouth; at i = 7 it is at height 0.32 and
            // angle 0, the top.
            var (up, aside) = Math.SinCos(i * Math.Tau / lip.Length);
            var height = Middle + Gape * up;
            lip[i] = Around(0.49 * aside, Wide(height) * 0.98, height);
        }
        m.Tube(lip, 0.016, 10, closed: true);
        m.Use(Surfaces.Satin, "FFD23A");
        // The eyes are placed from the pumpkin's own axis, which lies Back behind the origin, and
        // then tipped back to lie against the slope.
        foreach (var eye in BothSides)
            using (m.At(0, 0, -Back, yaw: eye * 22))
            using (m.Tipped(0, 0.39, 0.315, pitch: -24))
                m.Plate([(-0.075, -0.035), (0.075, -0.035), (eye * 0.06, 0.07)], -0.03, 0.016, 0.002);
        m.Use(Surfaces.Matt, Palette.Moss);
        m.Tube(Curve.Through(3, (0, 0.52, -Back), (0.01, 0.62, -Back), (0.07, 0.69, -Back)), 0.04, swell: along => 1.2 - 0.4 * along);

        double Wide(double height)
        {
            // The first point at or above the height and the one before it enclose it, so the
            // divisor below can't be zero. An index of 0 or -1, for a height off the outline,
            // gives the bottom radius.
            var above = Array.FindIndex(side, at => at.Y >= height);
            return above < 1
                ? side[0].X
                : float.Lerp(side[above - 1].X, side[above].X, ((float)height - side[above - 1].Y) / (side[above].Y - side[above - 1].Y));
        }

        static Vector3 Around(double angle, double away, double height) => V(Math.Sin(angle) * away, height, Math.Cos(angle) * away - Back);

        static Vector3 Peel(double around, Vector3 at, double size)
        {
            var off = (at.Y - Middle) / Gape;
            // This is half the angle of the gap at this height. It is 0.49 at the middle of the
            // mouth and shrinks to 0 at its edges; Math.Max keeps the root valid above and below,
            // where the skin goes all the way round.
            var open = 0.49 * Math.Sqrt(Math.Max(0, 1 - off * off));
            // The skin starts at one edge of the gap and ends at the other. With open at 0.49 it
            // runs from 0.49 to 5.79 radians, and with 0 it makes a full turn.
            var angle = open + around * (Math.Tau - 2 * open);
            // The absolute sine of five times the angle peaks ten times in a turn, which makes ten
            // ribs with grooves 6 percent deep.
            return Around(angle, at.X * size * (0.94 + 0.06 * Math.Abs(Math.Sin(angle * 5))), at.Y);
        }
    }

    /// <summary>A pumpkin lantern, lit from inside and looking none too pleased.</summary>
    static void Pumpkin(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Orange);
        (double, double)[] round = [(0, -0.24), (0.16, -0.25), (0.28, -0.15), (0.32, 0), (0.28, 0.15), (0.16, 0.24), (0, 0.22)];
        // The curve is drawn through points with three numbers, so each pair of radius and height
        // gets a zero for the smoothing and loses it again afterwards.
        m.Lathe(
            0,
            0,
            0,
            [.. Curve.Through(4, [.. round.Select(at => (at.Item1, at.Item2, 0.0))]).Select(at => ((double)at.X, (double)at.Y))],
            60,
            angle => 0.94 + 0.06 * Math.Abs(Math.Sin(angle * 5)),
            exact: true
        );
        m.Use(Surfaces.Glow, "FFE45A");
        // Each eye is a plate from inside the pumpkin out to 0.322, a hair beyond its widest
        // radius of 0.32, so it shows on the skin without floating.
        foreach (var side in BothSides)
            using (m.At(0, 0, 0, yaw: side * 21))
                m.Plate([(-0.06, 0.01), (0.06, 0.01), (side * 0.04, 0.12)], 0.2, 0.322, 0.002);
        // The teeth drop with the square of their distance from the middle, by 0, 0.012 and 0.048,
        // so the row sags at both ends and he scowls.
        for (var i = -2; i <= 2; i++)
            using (m.At(0, -0.012 * i * i, 0, yaw: i * 13))
                m.Plate([(-0.04, -0.1), (0.04, -0.1), (0, -0.035)], 0.2, 0.315, 0.002);
    }
}
