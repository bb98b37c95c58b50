/*
 * Models the props for the booster films out of lathes, tubes, puffs and plates. Each method draws
 * into the MeshBuilder it is given, and m.Use sets the surface and colour for the shapes that
 * follow it. Related props share their base: both kings start from King, both lampshades from
 * Shade and Eyes, and the three flasks from Flask. TableHigh, FootHigh, JointLong and LampJoints
 * also place and bend things in the films, so changing one of them changes model and film
 * together.
 */
using Content.Gags;
using Content.Pictures;
using static Content.People.Forms;

namespace Content.Boosters;

/// <summary>The props for the boosters' films.</summary>
static partial class BoosterGags
{
    /// <summary>The flask of laughing gas. Its label is a laughing mouth.</summary>
    static void YellowFlask(MeshBuilder m)
    {
        // This flask is drawn without its cork because the film adds the cork as a prop of its
        // own, which can then fly off.
        Flask(m, "FFB81F", isCorked: false);
        m.Use(Surfaces.Matt, "4A2210");
        // The points keep to the round belly of the flask, whose radius is about 0.125 at this
        // height: (0.068, 0.104) and (0.018, 0.124) both lie about that far from the axis.
        foreach (var side in BothSides)
            m.Tube(Curve.Through(4, (side * 0.068, 0.112, 0.104), (side * 0.043, 0.137, 0.114), (side * 0.018, 0.112, 0.124)), 0.007);
        m.Puff(0, 0.066, 0.102, 0.104, 0.066, 0.04, 2.2, 6);
        m.Use(Surfaces.Gloss, Color.White);
        m.Puff(0, 0.086, 0.112, 0.08, 0.02, 0.03, 3, 4);
    }

    static void PinkFlask(MeshBuilder m) => Flask(m, "F0489A");

    static void DarkFlask(MeshBuilder m) => Flask(m, "3D2A55");

    /// <summary>
    /// Draws the potion as the lower body and clear glass above it. The cork is optional, for films
    /// that have to pull it out.
    /// </summary>
    static void Flask(MeshBuilder m, Color potion, bool isCorked = true)
    {
        m.Use(Surfaces.Gloss, potion);
        m.Lathe(0, 0, 0, [(0, 0), (0.07, 0), (0.115, 0.05), (0.125, 0.11), (0.1, 0.175)]);
        m.Use(Surfaces.Gloss, "DDF1FA");
        // The glass begins at (0.1, 0.175), where the potion's outline ends, so that no gap shows
        // between them. Change both points together.
        m.Lathe(0, 0, 0, [(0.1, 0.175), (0.045, 0.22), (0.038, 0.29), (0.052, 0.305), (0.03, 0.31), (0, 0.3)]);
        if (isCorked)
            Cork(m);
    }

    static void Cork(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "DDA468");
        // The cork starts at 0.29, a little below the rim at 0.31, so that it looks pushed into
        // the neck. Drawn alone it keeps this height, and so fits the flask when it is attached
        // without an offset.
        m.Lathe(0, 0.29, 0, [(0, 0), (0.028, 0), (0.04, 0.07), (0, 0.072)], 12);
    }

    /// <summary>
    /// Used at two sizes, for her and for the king on the card. Its origin is in the middle of the
    /// nose, so it swells evenly when it pops up.
    /// </summary>
    static void RedNose(MeshBuilder m)
    {
        // A swollen nose with nostrils. Its bridge runs into her own nose.
        m.Use(Surfaces.Satin, "EE5A48");
        m.Puff(0, 0, 0, 0.1, 0.092, 0.1, 2, 6);
        m.Puff(-0.04, -0.016, -0.014, 0.056, 0.05, 0.06, 2, 5);
        m.Puff(0.04, -0.016, -0.014, 0.056, 0.05, 0.06, 2, 5);
        m.Use(Surfaces.Satin, "F0937C");
        // The swell thins the bridge from 1.15 to 0.55 of its radius, which is about 0.035 at the
        // tip and 0.017 at the top.
        m.Tube(Curve.Through(4, (0, 0.02, 0.012), (0, 0.052, -0.02), (0, 0.085, -0.05)), 0.03, swell: t => 1.15 - t * 0.6);
    }

    /// <summary>
    /// The top of the table's cloth, from which SneezingGas measures the places of the pepper, the
    /// house and the king.
    /// </summary>
    const double TableHigh = 0.85,
        CardWide = 0.15,
        CardHigh = 0.215;

    static void CardTable(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "2E9E62");
        // Starts 0.03 below TableHigh and is 0.03 thick, so the cloth ends exactly at TableHigh.
        m.Lathe(0, TableHigh - 0.03, 0, [(0, 0), (0.33, 0), (0.34, 0.015), (0.33, 0.03), (0, 0.03)], 30);
        m.Use(Surfaces.Satin, "8A4A24");
        m.Lathe(0, 0, 0, [(0.2, 0), (0.18, 0.03), (0.035, 0.08), (0.03, 0.4), (0.05, 0.5), (0.03, 0.6), (0.08, TableHigh - 0.03)], 16);
        // The rim runs from 0.045 below TableHigh to 0.01 above it, so it hides the edge of the
        // cloth and stands slightly proud of it.
        m.Lathe(0, TableHigh - 0.045, 0, [(0.34, 0), (0.365, 0.01), (0.365, 0.05), (0.34, 0.055)], 30);
    }

    /// <summary>A house of cards, three storeys high. Nobody dares to breathe.</summary>
    static void HouseOfCards(MeshBuilder m)
    {
        // A card leaning by 20 degrees is 0.215 * cos 20, or about 0.202, high. With Storey and
        // the gap of 0.005, each floor rises by 0.215, which leaves room for the flat cards
        // between the floors.
        const double Lean = 20,
            Storey = 0.21;
        for (var storey = 0; storey < 3; storey++)
        {
            // The storeys have 3, 2 and 1 tents. With the flat cards that makes 8, 5 and 2 cards,
            // 15 in all.
            var tents = 3 - storey;
            for (var i = 0; i < tents; i++)
            {
                // Centres the row: three tents stand at -0.17, 0 and 0.17, two at -0.085 and
                // 0.085. Despite its name, x is used along the z axis below.
                var x = (i - (tents - 1) / 2.0) * 0.17;
                // Half a card leans over by 0.1075 * sin 20, about 0.037, and each card's centre
                // is set 0.038 off the middle. The two top edges therefore all but touch.
                foreach (var side in BothSides)
                    using (m.Tipped(0, storey * (Storey + 0.005) + CardHigh / 2, x + side * 0.038, pitch: -side * Lean))
                        Card(m);
                // Lays a flat card halfway between this tent and the one before it. The first tent
                // has none before it, so a storey gets one flat card fewer than it has tents, and
                // the top storey none.
                if (i > 0)
                    using (m.Tipped(0, (storey + 1) * (Storey + 0.005) - 0.003, x - 0.085, pitch: 90))
                        Card(m);
            }
        }
    }

    /// <summary>An ace of hearts that stands upright, with its origin at the centre.</summary>
    static void Card(MeshBuilder m)
    {
        BlankCard(m);
        // Draws the heart on both faces, by turning the second one half round.
        foreach (var yaw in (ReadOnlySpan<double>)[0, 180])
            using (m.At(0, 0, 0, yaw))
            {
                // Moves the heart just outside the white face, which ends at 0.002, and then
                // flattens it to a tenth of its depth. Drawn at the centre, much of it would be
                // inside the card.
                using var _ = m.At(0, 0, 0.0025);
                using var flat = m.Stretched(1, 1, 0.1);
                Items.Hits.Heart(m, 0.1);
            }
    }

    /// <summary>
    /// The plain card under the ace and the kings. A white sheet, smaller by 0.008 on each side but
    /// thicker, covers the middle of a thin red one, so the red shows as a border on both faces.
    /// </summary>
    static void BlankCard(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Color.White);
        m.Plate(Sheet(0.008), -0.002, 0.002, 0.0005, hasBack: true);
        m.Use(Surfaces.Gloss, "E0283C");
        m.Plate(Sheet(0), -0.001, 0.001, 0.0005, hasBack: true);

        // The outline of the card, drawn in by margin on each side, with the corners cut off at
        // 0.015. A margin of 0.008 gives half sizes of 0.067 by 0.0995.
        static (double, double)[] Sheet(double margin)
        {
            double x = CardWide / 2 - margin,
                y = CardHigh / 2 - margin,
                corner = 0.015;
            return
            [
                (-x + corner, -y),
                (x - corner, -y),
                (x, -y + corner),
                (x, y - corner),
                (x - corner, y),
                (-x + corner, y),
                (-x, y - corner),
                (-x, -y + corner),
            ];
        }
    }

    /// <summary>
    /// The calm king, with open eyes and a small nose of his own. He shares King with the sneezing
    /// one, so that the film can swap the two without the body jumping.
    /// </summary>
    static void KingOfHearts(MeshBuilder m)
    {
        King(m);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, Color.White);
            m.Puff(side * 0.019, 0.03, 0.02, 0.026, 0.03, 0.012, 2, 4);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Puff(side * 0.015, 0.028, 0.026, 0.012, 0.015, 0.006, 2, 3);
        }
        // The nose sits where the film later places the red one on the sneezing king.
        m.Use(Surfaces.Satin, "EE8A78");
        m.Ball(0, 0.012, 0.026, 0.022, 4);
        m.Use(Surfaces.Satin, "8A1F2E");
        m.Tube(Curve.Through(4, (-0.016, -0.028, 0.027), (0, -0.034, 0.03), (0.016, -0.028, 0.027)), 0.0035, 6);
    }

    /// <summary>The king just before he sneezes: ah, ah ...</summary>
    static void SneezingKing(MeshBuilder m)
    {
        King(m);
        m.Use(Surfaces.Gloss, Palette.Ink);
        // Each eye is a bent line with its point towards the nose, which makes a pair of squeezed
        // eyes: > <.
        foreach (var side in BothSides)
            m.Tube([new(side * 0.034f, 0.042f, 0.022f), new(side * 0.012f, 0.032f, 0.026f), new(side * 0.034f, 0.022f, 0.022f)], 0.0036, 6);
        m.Use(Surfaces.Satin, "8A1F2E");
        // The mouth is wide open. There is no nose here because the film pops a RedNose onto this
        // face.
        m.Puff(0, -0.037, 0.026, 0.036, 0.036, 0.014, 2, 5);
    }

    /// <summary>A king who bulges out of his playing card.</summary>
    static void King(MeshBuilder m)
    {
        // The layers build outwards from the card: a blue ground just proud of the white, then the
        // body, the head, the moustache and the crown. The two methods that call this add the face
        // last.
        BlankCard(m);
        m.Use(Surfaces.Satin, "3F8FE0");
        m.Box(0, -0.092, 0.0015, 0.122, 0.184, 0.002, 0);
        m.Use(Surfaces.Satin, "E8762C");
        m.Puff(0, -0.03, 0.004, 0.108, 0.1, 0.03, 2.2, 6);
        m.Use(Surfaces.Satin, Palette.HerSkin);
        m.Puff(0, 0.018, 0.008, 0.088, 0.082, 0.034, 2.2, 6);
        m.Use(Surfaces.Satin, "E8762C");
        foreach (var side in BothSides)
            m.Tube(
                Curve.Through(4, (side * 0.004, -0.006, 0.026), (side * 0.026, -0.014, 0.026), (side * 0.048, 0, 0.018)),
                0.009,
                8,
                swell: along => 1.1 - 0.7 * along
            );
        m.Use(Surfaces.Metal, Palette.Gold);
        // A zigzag with three points. The red balls below sit 0.002 above those points, so they
        // have to move with them.
        m.Plate(
            [(-0.046, 0.05), (0.046, 0.05), (0.054, 0.092), (0.026, 0.072), (0, 0.1), (-0.026, 0.072), (-0.054, 0.092)],
            0.004,
            0.024,
            0.003
        );
        m.Use(Surfaces.Gloss, "E0283C");
        foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-0.054, 0.094), (0, 0.102), (0.054, 0.094)])
            m.Ball(x, y, 0.014, 0.014, 3);
    }

    /// <summary>
    /// Kept in a field so that the lettering is made once and not for each pot.
    /// </summary>
    static readonly Material pepperLabel = Levels.LevelWords.Lettered("PEPPER", Palette.Ink);

    /// <summary>The booster's green flask as a pepper pot, with holes in its lid.</summary>
    static void PepperPot(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "5FB52A");
        m.Lathe(0, 0, 0, [(0, 0), (0.085, 0), (0.1, 0.02), (0.092, 0.22), (0.075, 0.25)], 24);
        m.Use(Surfaces.Metal, Palette.Steel);
        m.Lathe(0, 0.245, 0, [(0.082, 0), (0.085, 0.035), (0.055, 0.075), (0, 0.09)], 24);
        m.Use(Surfaces.Matt, Palette.Ink);
        // Six holes a sixth of a turn apart, as 1.047 is 60 degrees in radians. At this distance
        // from the middle the lid is about 0.326 high, so balls at 0.325 sink in halfway.
        for (var hole = 0; hole < 6; hole++)
            m.Ball(Math.Cos(hole * 1.047) * 0.034, 0.325, Math.Sin(hole * 1.047) * 0.034, 0.014, 2);
        m.Use(Surfaces.Matt, Palette.Ivory);
        // The green wall narrows from about 0.098 to 0.094 over this height, so the paper band
        // lies just outside it. The lettering at 0.103 is in front of the band in turn.
        m.Lathe(0, 0.07, 0, [(0.1, 0), (0.098, 0.1)], 24, exact: true);
        m.Use(pepperLabel, Color.White);
        m.Picture(0, 0.12, 0.103, 0.19, 0.075, new(0, 0, 1, 1));
    }

    /// <summary>
    /// The lower jaw: gums, tongue and teeth. UpperTeeth reuses it upside down, so a change here
    /// shows in both jaws.
    /// </summary>
    static void LowerTeeth(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "E03C78");
        m.Tube(Curve.Through(5, (-0.075, 0, -0.03), (-0.066, 0, 0.045), (0, 0, 0.085), (0.066, 0, 0.045), (0.075, 0, -0.03)), 0.024);
        m.Use(Surfaces.Gloss, "B8304A");
        m.Puff(0, 0.01, 0.005, 0.12, 0.04, 0.13, 2.4, 4);
        m.Use(Surfaces.Gloss, Color.White);
        // Seven teeth along the curve of the gum. The steps of 0.44 radians are about 25 degrees,
        // which is why each tooth is also turned by i * 25: it faces outwards.
        for (var i = -3; i <= 3; i++)
            using (m.At(Math.Sin(i * 0.44) * 0.074, 0.03, Math.Cos(i * 0.44) * 0.085 - 0.002, i * 25))
                m.Puff(0, 0, 0, 0.032, 0.04, 0.02, 4, 3);
    }

    static void UpperTeeth(MeshBuilder m)
    {
        // Turned over at a height of 0.085, a tooth at 0.03 ends up at 0.055. The prop's own
        // origin stays down by the lower jaw, so when Chatter turns it, it opens like a hinge.
        using var _ = m.Tipped(0, 0.085, 0, roll: 180);
        LowerTeeth(m);
    }

    /// <summary>The laughing eyes, squeezed shut, on top of her false teeth.</summary>
    static void MerryEyes(MeshBuilder m)
    {
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, Color.White);
            m.Puff(side * 0.036, 0.135, 0.045, 0.07, 0.075, 0.06, 2, 6);
            m.Use(Surfaces.Matt, Palette.Ink);
            // The lids curve up in the middle, from 0.126 to 0.15, as laughing eyes do.
            m.Tube(
                Curve.Through(4, (side * 0.036 - 0.022, 0.126, 0.074), (side * 0.036, 0.15, 0.078), (side * 0.036 + 0.022, 0.126, 0.074)),
                0.006
            );
        }
    }

    static void MirrorBall(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Steel);
        // The rod reaches a whole unit upwards, from inside the ball towards the ceiling.
        m.Bar((0, 0.15, 0), (0, 1, 0), 0.006);
        m.Ball(0, 0, 0, 0.34);
        ReadOnlySpan<Color> glints = ["FFFFFF", "FF9FD0", "B8C4D8", "8FE3FF", "8794AC"];
        for (var ring = -3; ring <= 3; ring++)
        {
            // A ring gets fewer tiles the further it is from the equator: 16, then 14, 11 and 5 on
            // either side. The angle of 0.4 radians matches the 23 degrees by which the ring is
            // tipped.
            var count = (int)(16 * Math.Cos(ring * 0.4));
            for (var i = 0; i < count; i++)
            {
                m.Use(Surfaces.Gloss, glints[m.Random.Next(glints.Length)]);
                // Tips and turns around the centre first, so that the box, drawn 0.17 out, lands
                // on the surface of the ball, which is 0.34 across.
                using (m.Tipped(0, 0, 0, pitch: ring * 23, yaw: i * 360.0 / count))
                    m.Box(0, -0.03, 0.17, 0.06, 0.06, 0.012, bevel: 0);
            }
        }
    }

    /// <summary>
    /// The neck's number of joints. Joints builds that many and Bend writes a turn for each of
    /// them, while DancingGas looks up the fourth by its path, so there must be at least four.
    /// </summary>
    const int LampJoints = 6;

    /// <summary>
    /// FootHigh is where the first joint sits on the foot, and JointLong is the distance from one
    /// joint to the next.
    /// </summary>
    const double FootHigh = 0.62,
        JointLong = 0.17;

    static void LampFoot(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "F2B43A");
        m.Lathe(0, 0, 0, [(0, 0), (0.2, 0), (0.21, 0.025), (0.12, 0.06), (0.045, 0.11), (0.028, 0.2), (0.026, FootHigh)], 24);
        m.Ball(0, 0.34, 0, 0.1, 5);
    }

    /// <summary>
    /// One link of the neck, with its pivot at the origin. The ball covers the kink when the link
    /// turns.
    /// </summary>
    static void LampJoint(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "F2B43A");
        m.Ball(0, 0, 0, 0.058, 5);
        m.Lathe(0, 0, 0, [(0.026, 0), (0.026, JointLong)], 14);
    }

    /// <summary>The bell-shaped shade of the dancing lamp, with a fringe of beads, and eyes only for her.</summary>
    static void LampShade(MeshBuilder m)
    {
        Shade(m, "FFF0CF", 0.24);
        Eyes(
            m,
            () =>
            {
                // The same eye is drawn for both sides and isn't mirrored, so the small shift of
                // the pupil makes both eyes look the same way.
                m.Use(Surfaces.Gloss, Color.White);
                m.Puff(0, 0, 0, 0.085, 0.1, 0.04, 2, 6);
                m.Use(Surfaces.Gloss, Palette.Ink);
                m.Puff(-0.004, 0, 0.012, 0.066, 0.08, 0.026, 2, 6);
                m.Use(Surfaces.Glow, Color.White);
                m.Ball(0.01, 0.02, 0.026, 0.02, 3);
            }
        );
    }

    /// <summary>The lampshade after her kiss: it smiles with its eyes shut, and the lipstick is still on it.</summary>
    static void LitShade(MeshBuilder m)
    {
        // Slightly wider than the plain shade's 0.24, because this one is put over it and would
        // otherwise flicker through the same surface.
        Shade(m, "FFC24E", 0.243);
        Eyes(
            m,
            () =>
            {
                // The closed lids are larger than the whites and pupils of the open eyes that they
                // go over.
                m.Use(Surfaces.Satin, "FFD98A");
                m.Puff(0, 0, 0.002, 0.094, 0.108, 0.056, 2, 6);
                m.Use(Surfaces.Matt, Palette.Ink);
                m.Tube(Curve.Through(4, (-0.04, 0.004, 0.022), (-0.02, -0.016, 0.03), (0.02, -0.016, 0.03), (0.04, 0.004, 0.022)), 0.006);
            }
        );
        m.Use(Surfaces.Glow, "FFE3A6");
        m.Ball(0, 0.15, 0, 0.16, 6);
        m.Use(Surfaces.Matt, Palette.Ink);
        // Nine points from -4 to 4. The middle lies at 0.062 and the ends at 0.062 + 16 * 0.0013,
        // about 0.083, so the corners of the mouth turn up.
        m.Tube([.. Enumerable.Range(-4, 9).Select(i => OnIt(i * 0.05, 0.062 + i * i * 0.0013))], 0.007);
        m.Use(StockProps.Lipstick, Color.White);
        // The kiss is a bent sheet of 8 by 4 pieces and not a flat picture, so it follows the
        // curve of the shade beside the mouth.
        m.Sheet(8, 4, (u, v) => OnIt(0.52 + u * 0.72, 0.145 - v * 0.11), StockProps.Lipstick.Tile, StockProps.Lipstick.Tile);

        // Finds a point just off the cloth, from a turn in radians and a height. The distance
        // shrinks with the height as the shade narrows: at 0.12 it is 0.204, where the cloth's own
        // radius is 0.194.
        static Vector3 OnIt(double turn, double up)
        {
            var (sin, cos) = Math.SinCos(turn);
            var away = 0.268 - up * 0.53;
            return V(sin * away, up, cos * away);
        }
    }

    /// <summary>
    /// Turns 19 degrees to either side, then goes out to the cloth and tips the eye to match its
    /// slope. The eye is drawn around its own origin, and the order of the two steps matters.
    /// </summary>
    static void Eyes(MeshBuilder m, Action eye)
    {
        foreach (var side in BothSides)
            using (m.At(0, 0.13, 0, yaw: side * 19))
            using (m.Tipped(0, 0, 0.178, pitch: -24))
                eye();
    }

    /// <summary>
    /// Draws cloth, lining, ribs, hems and beads, all scaled from wide, the radius at the lower
    /// hem.
    /// </summary>
    static void Shade(MeshBuilder m, Color cloth, double wide)
    {
        m.Use(Surfaces.Satin, cloth);
        m.Lathe(0, 0.02, 0, Curve.Soft(4, (wide, 0), (wide * 0.8, 0.1), (wide * 0.5, 0.2), (wide * 0.42, 0.27)), 28);
        // The lining is a little narrower than the cloth and faces inwards, so that the shade
        // isn't see-through from below.
        m.Lathe(0, 0.02, 0, [(wide * 0.97, 0), (wide * 0.4, 0.27)], 28, inside: true);
        m.Use(Surfaces.Satin, "FFF8E6");
        // Twelve ribs, 30 degrees apart. They run through the same four points as the cloth, so
        // the two outlines have to be changed together.
        for (var i = 0; i < 12; i++)
            using (m.Tipped(0, 0.02, 0, yaw: i * 30))
                m.Tube(Curve.Through(5, (0, 0, wide), (0, 0.1, wide * 0.8), (0, 0.2, wide * 0.5), (0, 0.27, wide * 0.42)), 0.006, 6);
        m.Use(Surfaces.Satin, "E0447E");
        m.Tube(Curve.Ring(0, 0.02, 0, (float)wide, 28), 0.013, closed: true);
        m.Tube(Curve.Ring(0, 0.29, 0, (float)wide * 0.42f, 20), 0.012, closed: true);
        for (var i = 0; i < 20; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 20);
            m.Ball(cos * wide, -0.015, sin * wide, 0.032, 3);
        }
    }

    /// <summary>A rain cloud that means no harm.</summary>
    static void RainCloud(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "7F86C4");
        ReadOnlySpan<(double X, double Y, double Size)> lobes =
        [
            (0, 0.05, 0.34),
            (-0.16, 0, 0.27),
            (0.17, 0.01, 0.28),
            (-0.28, -0.04, 0.18),
            (0.29, -0.04, 0.19),
            (0.02, -0.05, 0.28),
        ];
        // Lobes of different sizes overlap into one cloud; the largest is in the middle.
        foreach (var (x, y, size) in lobes)
            m.Puff(x, y, 0, size, size, size * 0.85, 2, 10);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, Color.White);
            m.Puff(side * 0.062, 0.03, 0.135, 0.08, 0.1, 0.05, 2, 5);
            m.Use(Surfaces.Gloss, Palette.Ink);
            // The pupils are closer together and lower than the whites, so the cloud looks down at
            // whoever is below.
            m.Puff(side * 0.055, 0.022, 0.158, 0.04, 0.052, 0.02, 2, 4);
        }
        m.Use(Surfaces.Satin, "3B3568");
        m.Tube(Curve.Through(5, (-0.035, -0.048, 0.135), (0, -0.062, 0.142), (0.035, -0.048, 0.135)), 0.007, 6);
    }

    /// <summary>A bucket with its origin at the centre, so that it can tip over.</summary>
    static void Bucket(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "D8402F");
        // The outline climbs the outside, crosses the rim and goes down the inside to a floor at
        // 0.02, which gives the bucket a real hollow for the ice.
        m.Lathe(0, -0.14, 0, [(0, 0), (0.135, 0), (0.18, 0.27), (0.195, 0.275), (0.195, 0.29), (0.17, 0.29), (0.128, 0.02), (0, 0.02)]);
        m.Use(Surfaces.Metal, Palette.Steel);
        // The handle is half a circle, since 10 * 0.314 is about pi. It hangs down at the back:
        // its middle is 0.1 lower than its ends and 0.2 behind the centre.
        m.Tube(
            [
                .. Enumerable
                    .Range(0, 11)
                    .Select(i => new Vector3(
                        MathF.Cos(i * 0.314f) * 0.2f,
                        0.13f - MathF.Sin(i * 0.314f) * 0.1f,
                        -MathF.Sin(i * 0.314f) * 0.2f
                    )),
            ],
            0.007
        );
    }

    /// <summary>The ice cubes that fill the bucket.</summary>
    static void HeapOfIce(MeshBuilder m)
    {
        // Eight cubes in a ring, at two alternating heights near the rim. Their tilts come from i
        // and not from chance, so the heap looks the same each time. As a prop of its own it can
        // vanish when the bucket is poured out.
        for (var i = 0; i < 8; i++)
            using (m.Tipped(Math.Sin(i * 0.8) * 0.11, 0.12 + i % 2 * 0.025, Math.Cos(i * 0.8) * 0.11, yaw: i * 47, pitch: i * 31 % 40))
                IceCube(m);
    }

    /// <summary>A summit flag, as planted by the first climber. The origin is at its foot.</summary>
    static void SummitFlag(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "7A4A22");
        // The pole goes 0.03 below the origin, so that it sticks in whatever the flag is planted
        // on.
        m.Bar((0, -0.03, 0), (0, 0.4, 0), 0.009);
        m.Use(Surfaces.Satin, Palette.Sun);
        m.Plate([(0, 0.2), (0.23, 0.3), (0, 0.39)], -0.004, 0.004, 0.001, hasBack: true);
        m.Ball(0, 0.405, 0, 0.028, 3);
        // The penguin's flipper, which holds the flag.
        m.Use(Surfaces.Satin, "26324E");
        // The flipper is part of the flag, so it goes along when the film moves the flag up and
        // down.
        m.Tube(Curve.Through(4, (-0.055, 0.21, -0.045), (-0.04, 0.15, -0.005), (0.012, 0.13, 0.012)), 0.022);
    }

    /// <summary>Snow on her bun, as if it were the top of a mountain.</summary>
    static void SnowCap(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "EAF5FF");
        m.Puff(0, 0.215, -0.02, 0.3, 0.15, 0.3, 2, 8);
        // Seven lobes hang around the edge at two heights, which keeps the rim of the snow uneven.
        for (var i = 0; i < 7; i++)
            using (m.At(0, 0, -0.02, yaw: i * 360.0 / 7))
                m.Puff(0, 0.178 + i % 2 * 0.012, 0.105, 0.15, 0.085, 0.1, 2, 5);
    }

    static void IceCube(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "A4DDF8");
        m.Box(0, -0.02, 0, 0.1, 0.1, 0.1, bevel: 0.018);
    }
}
