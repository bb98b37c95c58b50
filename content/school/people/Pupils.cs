/*
 * Turns one row of data per child into a figure that can be placed in a scene. A pupil's colours
 * become a set of named dyes and a face shape, and these and the modelling method go to the shared
 * person builder. The result is built at the first request and kept, and callers get copies of it.
 * The modelling works upwards from fixed heights in metres, with the middle of the head at 0.985,
 * and the hairdo, the skirt and the glasses choose which shapes are added. The tables at the end
 * hold the children themselves.
 */
using Content.People;
using static Content.People.Forms;

namespace Content.School;

// csharpier-ignore
enum Hairdo
{
    Bowl,
    Pigtails,
    Spikes,
    Cap,
    Curls,
    Bun,
    Long,
    Beanie,
    Crest,
}

/// <summary>What a classmate looks like. Hair and jumper tell the children apart from across the playground.</summary>
/// <param name="Jumper">One colour, or the colours and widths of the stripes.</param>
sealed record Pupil(
    string Name,
    Color Skin,
    Color Hair,
    Hairdo Hairdo,
    string Jumper,
    string Trim,
    string Below,
    bool HasSkirt = false,
    bool HasGlasses = false
)
{
    /// <summary>
    /// Height of the middle of the head. Hair, hats, bow and glasses are measured from it, so they
    /// move together if it changes.
    /// </summary>
    const double Face = 0.985;

    /// <summary>
    /// Trim is dyed as "cuff", which also colours the collar, shoes, hat and bow. Socks are striped
    /// three parts cream to one part trim. The dyes are kept after the first use, and a copy made
    /// using "with" after that carries them along, even if its colours differ.
    /// </summary>
    Dyes Dyes =>
        field ??= new(
            $"{Name}'s clothes",
            $"white: ffffff\nsleeve: {Jumper}\ncuff: {Trim}\nsock: fff1da 3, {Trim} 1\nbelow: {Below}\nsole: fff1da"
        );

    Color Blush => Skin.Towards("e0584a", 0.45f);

    /// <summary>
    /// Eyes, brows and lips are derived from hair and skin, so a new pupil needs no columns for
    /// them.
    /// </summary>
    FaceShape Shape =>
        field ??= Children.FaceShape(
            Skin,
            Blush,
            iris: Hair.Towards("4a7a9a", 0.4f),
            brow: Hair * 0.7f,
            lip: Skin.Towards("a03030", 0.6f),
            lashes: HasSkirt ? 0.11 : 0.06,
            browHeight: 0.066,
            browTravel: 0.028,
            browLift: 0.007
        );

    SceneObject Original => field ??= Cast.Person(Name, Children.Bones, new(Model), Dyes, Shape, "children");

    /// <summary>
    /// A copy, so that a caller may rename, scale or equip the figure, as is done for the bully in
    /// the teacher's hand, without changing the kept one.
    /// </summary>
    public SceneObject Figure() => Original.Copy();

    Sculpture Model()
    {
        var body = new Sculpture();
        body.AddHead(Shape, Blush);
        Head(body);
        // The two balls overlap between heights 0.555 and 0.66 and belong to different bones, so
        // the jumper stays in one piece when the child bends. Its top, at about 0.765, is where
        // the collar ring sits.
        var jumper = new Clay(0.05)
            .On(Bone.Chest)
            .Ball(V(0, 0.66, 0), V(0.118, 0.105, 0.096))
            .On(Bone.Spine)
            .Ball(V(0, 0.565, 0.006), V(0.126, 0.095, 0.108));
        // The stripe position grows by one for each 0.085 of height, so the jumper, about 0.295
        // high, has room for roughly three and a half repeats.
        body.Add(jumper, Dyes.Stripes("sleeve", at => at.Y / 0.085), 0.014, 300, softness: 0.03);
        body.Add(
            Bone.Chest,
            Dyes.Plain("cuff"),
            m => m.Tube(RingAcross(V(0, 0.768, -0.004), Vector3.UnitY, 0.05, 10), 0.017, 5, closed: true)
        );
        body.AddArms(Children.Bones, Skin, Dyes, stripes: 0.266, fineness: 0.55);

        var below = new Clay(0.025).On(Bone.Hips).Ball(V(0, 0.475, 0.002), V(0.116, 0.07, 0.1));
        Both(
            (side, sign) =>
            {
                // Each leg piece starts 0.062 thick at the hip. A skirt widens from there to 0.1,
                // and trousers narrow to 0.058.
                var width = HasSkirt ? 0.1 : 0.058;
                // Adding the side to the left thigh gives the matching bone, so this depends on
                // the order of the bones in their enum.
                below.On(Bone.LeftThigh + side).Cone(V(sign * 0.055, 0.45, 0), V(sign * 0.068, 0.34, 0), 0.062, width, 0.03);
                body.AddLeg(side, Skin, Dyes, sock: 0.17, stripes: 0.06);
                body.AddShoe(Children.Bones, side, Dyes.Plain("cuff"), Dyes.Plain("sole"), 0.042);
            }
        );
        // The round end of a skirt would reach down to 0.34 - 0.1 = 0.24. The cut gives it a level
        // hem at 0.29.
        body.Add(below.Cut(V(0, 0.29, 0), V(0, -1, 0), 0.01), Dyes.Plain("below"), 0.014, 260, softness: 0.03);
        return body;
    }

    void Head(Sculpture body)
    {
        var head = V(0, Face, 0);
        var hair = new Clay(0.02)
            .On(Bone.Head)
            .Ball(head + V(0, 0.034, -0.022), Hairdo == Hairdo.Crest ? V(0.146, 0.142, 0.14) : V(0.162, 0.156, 0.156));
        if (Hairdo is Hairdo.Bowl or Hairdo.Long)
            hair.Ball(head + V(0, 0.07, 0.01), V(0.172, 0.125, 0.165));
        if (Hairdo == Hairdo.Curls)
            Pompom(hair, head + V(0, 0.09, -0.04), 0.15, 0.15, 0.06, 26);
        // Carves out the face and the neck. This has to come before the hairdo is added below, or
        // the second cut would also eat into the long hair at the back.
        hair.CutBall(head + V(0, -0.025, 0.12), V(0.175, 0.125, 0.15), 0.012).CutBall(head + V(0, -0.125, 0), V(0.22, 0.075, 0.22), 0.012);

        // Bowl and Curls already have their shape from above, and Cap and Beanie get theirs from
        // the hat below, so they have no case here.
        switch (Hairdo)
        {
            case Hairdo.Pigtails:
                Both(
                    (_, sign) =>
                        hair.Cone(head + V(sign * 0.15, 0.08, -0.04), head + V(sign * 0.25, 0.06, -0.05), 0.025, 0.055)
                            .Cone(head + V(sign * 0.25, 0.06, -0.05), head + V(sign * 0.28, -0.1, -0.05), 0.055, 0.015)
                );
                break;
            case Hairdo.Spikes:
                for (var i = 0; i < 9; i++)
                {
                    // Turning by 2.4 radians each time spreads the spikes evenly without rows. The
                    // first points straight up, and the last leans by about 40 degrees, since its
                    // sideways part is 0.3 times the root of 8, or 0.85.
                    var way = Vector3.Normalize(V(Math.Sin(i * 2.4) * Math.Sqrt(i) * 0.3, 1, Math.Cos(i * 2.4) * Math.Sqrt(i) * 0.3));
                    hair.Cone(head + way * 0.15f, head + way * 0.28f, 0.045, 0.01);
                }
                break;
            case Hairdo.Crest:
                // The tips fan out from front to back and drop faster and faster: 0.29, 0.284,
                // 0.266, 0.236, 0.194 above the middle of the head.
                for (var i = 0; i < 5; i++)
                    hair.Cone(head + V(0, 0.14, 0.09 - i * 0.05), head + V(0, 0.29 - i * i * 0.006, 0.15 - i * 0.09), 0.04, 0.012);
                break;
            case Hairdo.Bun:
                hair.Ball(head + V(0, 0.22, -0.06), 0.075);
                break;
            case Hairdo.Long:
                hair.Ball(head + V(0, -0.09, -0.1), V(0.17, 0.17, 0.085));
                break;
        }
        body.Add(hair, Dyes.Tinted(Hair), 0.012, 600);

        body.Add(
            Bone.Head,
            Dyes.Plain("cuff"),
            m =>
            {
                if (Hairdo is Hairdo.Cap or Hairdo.Beanie)
                    m.Lathe(0, Face + 0.1, -0.015, [(0.15, 0), (0.172, 0), (0.17, 0.035), (0.14, 0.09), (0.08, 0.125), (0, 0.135)], 14);
                if (Hairdo == Hairdo.Cap)
                    m.Puff(0, Face + 0.112, 0.18, 0.22, 0.022, 0.2, 2.5, 3);
                // The bobble's lower edge, at 0.17 above the middle of the head, is sunk into the
                // hat, whose top is at 0.235.
                if (Hairdo == Hairdo.Beanie)
                    m.Ball(0, Face + 0.26, -0.015, 0.09, 2);
                // The bow sits further out on long hair, because that hair is thicker than the
                // hair under a bun.
                if (Hairdo is Hairdo.Long or Hairdo.Bun)
                    using (m.Tipped(0, Face + 0.034, -0.022, pitch: -48, yaw: 32))
                        Both((_, sign) => m.Puff(sign * 0.045, 0, Hairdo == Hairdo.Long ? 0.19 : 0.163, 0.09, 0.07, 0.05, 2.4, 2));
            }
        );
        if (HasGlasses)
            body.Add(
                Bone.Glasses,
                Dyes.Tinted("2f2a34"),
                m =>
                    Both(
                        (_, sign) =>
                            m.Tube(RingAcross(V(sign * 0.06, Face + 0.012, 0.152), V(sign * 0.25, 0, 1), 0.056), 0.007, 4, closed: true)
                    )
            );
    }
}

// csharpier-ignore
static class Pupils
{
    public static readonly Pupil[] Class =
    [
        new("Odo", "f9d2b2", "3a2a28", Hairdo.Bowl, "4f9fe0", "ffcf3a", "3a4a6a", HasGlasses: true),
        new("Tilda", "fbdcc4", "f2c24a", Hairdo.Pigtails, "f78fb3", "ffffff", "7a4fa8", HasSkirt: true),
        new("Basko", "8a5a3c", "2a1e20", Hairdo.Curls, "ff9a2e", "2bb5b0", "2f6a66"),
        new("Pim", "f5c8a0", "6a4028", Hairdo.Cap, "8cc63f 3, ffffff 1", "e5503c", "6a5a48"),
        new("Suvi", "eec49a", "20202c", Hairdo.Bun, "9b6fd8", "ffcf3a", "3b4488", HasSkirt: true),
        new("Rollo", "fbd8be", "f4dc78", Hairdo.Spikes, "2bb5b0", "ff7a3a", "39486a"),
        new("Nerra", "b87a50", "3a2224", Hairdo.Long, "ffffff 1, 4f9fe0 1", "f0508a", "e5503c", HasSkirt: true),
        new("Fitch", "f2c6a4", "a84f22", Hairdo.Beanie, "ffd83a", "3a6fd0", "4a7a48"),
        new("Ysolde", "fce0cc", "d0482a", Hairdo.Pigtails, "3f9a5a", "fff1da", "c8a040", HasSkirt: true, HasGlasses: true),
    ];

    public static readonly Pupil Bully = new("Grubb", "f2b898", "e0382a", Hairdo.Crest, "2f2a34 2, 8a8494 1", "e0382a", "39486a");

    /// <summary>
    /// They are dressed exactly alike, so just skin, hair and hairdo tell them apart.
    /// </summary>
    public static readonly Pupil[] Admirers =
    [
        new("Lulu", "fbdcc4", "f7e08a", Hairdo.Long, "ff6fae", "ffffff", "ffffff", HasSkirt: true),
        new("Mimi", "d8a070", "5a2c4b", Hairdo.Bun, "ff6fae", "ffffff", "ffffff", HasSkirt: true),
    ];
}
