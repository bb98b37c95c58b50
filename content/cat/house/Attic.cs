/*
 * Builds the attic room and, separately, the way into it. AddRoom furnishes the room as part of
 * the house, while Way returns a tree of its own with a hatch on the landing and a second hole in
 * the attic floor. The two ends are far apart, so the AtticDoorOpener gets a spot to arrive at for
 * each. The player pulls the cord, climbs up and later climbs down, each through a button zone
 * that calls the opener. The plan's floor height ties room, chests, camera bounds and the lower
 * hole together.
 */
using Content.Gags;
using Content.HouseParts;
using Content.Pictures;
using Whiskrun;
using static Content.Pictures.Surfaces;

namespace Content.CatMode;

/// <summary>The room under her roof, and the hatch with the ladder that leads there.</summary>
static class Attic
{
    const double West = 2,
        South = 11,
        East = 6.6,
        North = 16.5,
        Height = 2.5;

    /// The attic is built deep below the house, where it can't darken any other room. Nobody notices, because a cut takes the cat there.
    static readonly RoomPlan plan = new("Attic", (Storey)(-3), West, South, East, North, Height) { Elsewhere = ([], []) };

    /// <summary>
    /// These spots, ChestTops and Space read plan while the class is being initialized. Static
    /// fields are set in the order they are written, so plan has to stay above them.
    /// </summary>
    static readonly Spot hatch = On(7.5, 3.2, 19.4),
        wayDown = On(4.3, plan.Floor, 11.7);

    /// <summary>
    /// The chests are 0.62 high, so these spots are 0.01 above their lids. AddRoom puts a chest
    /// under each of them, which keeps the two in step.
    /// </summary>
    public static readonly Spot[] ChestTops = [On(5.3, plan.Floor + 0.63, 15.3, 20), On(3.3, plan.Floor + 0.63, 14.2, -30)];

    /// <summary>
    /// These bounds are in world coordinates and begin 0.3 below the floor. The Room in AddRoom
    /// counts its height from 0 instead, because its object already stands at floor level.
    /// </summary>
    public static readonly Box Space = new(
        new((float)West, (float)plan.Floor - 0.3f, (float)South),
        new((float)East, (float)(plan.Floor + Height), (float)North)
    );

    public static void AddRoom(SceneObject house)
    {
        var decor = Outhouses.Shed with { Exposure = 2.3f };
        var room = house.Part("Attic", new(0, (float)plan.Floor, 0));
        room.Add(
            new Room
            {
                Space = new(
                    new((float)plan.InnerWest, 0, (float)plan.InnerSouth),
                    new((float)plan.InnerEast, (float)Height, (float)plan.InnerNorth)
                ),
                Exposure = decor.Exposure,
                SunStrength = 0,
            }
        );
        var site = new Site(room, [], plan);
        Shell.Build(site, plan, decor);
        site.Block(West, Height, South, East, Height + 0.2, North);
        site.Build("Roof", Roof);
        // The slopes start only 0.35 above the floor at the walls and reach about 0.9 half a metre
        // further in. These blocks close off those strips, leaving x from 2.5 to 6.1 to walk in.
        site.Block(West, 0, South, West + 0.5, Height, North);
        site.Block(East - 0.5, 0, South, East, Height, North);
        site.Put(Lumber.Trunks, 3.2, 15.8, 170);
        site.Put(Lumber.Sacks, 5.6, 13.1, 260);
        site.Put(Toys.Horse, 3.1, 12.8, 70);
        site.Put(Toys.Bear, 4.3, 16, 190);
        site.Put(HouseParts.Clothes.Dummy("Attic dummy", Palette.Wine, Palette.Gold), 4.9, 16, 200);
        foreach (var spot in ChestTops)
            site.Put(hatBox, spot.At.X, spot.At.Z, spot.Yaw);
        site.Put(Lamps.Bulb, 4.3, 13.6, y: Height);
        site.Light("Window", 4.3, 1.6, 15.7, "DDEBFF", 1.3);
    }

    static readonly Piece hatBox = new("Tea chest", TeaChest) { Solids = [new(0.6, 0.62, 0.6)] };

    /// <summary>The hatch, its cord and the ladder, for the level in which something is hidden in the attic.</summary>
    public static SceneObject Way()
    {
        var way = new SceneObject("Way to the attic");
        var ceiling = hatch.Up(Plan.Ceiling - 0.015);
        Prop(Hole, ceiling).Under(way);
        // The same piece serves as a hole in the floor: turned over, its frame points up, and the
        // lift of 0.03 keeps the dark panel above the boards.
        Prop(Hole, wayDown.Up(0.03)).Tipped(180).Under(way);
        // The ladder is 3.1 high and starts 2.7 below the attic floor, so its top 0.4 sticks out
        // of the hole.
        var ladderDown = Prop(Ladder, wayDown.Shifted(0, -2.7, -1.35)).Under(way);
        ladderDown.Add(new EnvelopCutSceneWorking { effect = ladderDown.Get<Model>()! });
        way.Part("Way down", wayDown).Hinted(0.9).Get<HintMark>()!.isWayOut = true;
        // The lid's origin is its hinge edge, hence the shift by -0.42, and a turn to -88 lets it
        // hang down. The ladder starts exactly at upPosition. From downPosition, 1.3 behind the
        // hatch, its lean of 1.3 brings its top right under the hole. Both arrival spots lie
        // outside the climbing zones: "Climb down" reaches 0.55 from its centre, and the cat
        // arrives at 0.9.
        var opener = way.Add(
            new AtticDoorOpener
            {
                atticDoor = Prop(Lid, ceiling.Shifted(-0.42, -0.01, 0)).Under(way),
                atticDoorOpenPos = new(0, 0, -88),
                ladder = Prop(Ladder, hatch.Up(3.05).Ahead(-0.1)).Under(way),
                upPosition = way.Part("Up", hatch.Up(3.05).Ahead(-0.1)),
                downPosition = way.Part("Down", hatch.Ahead(-1.3)),
                inAttic = way.Part("In the attic", wayDown.Ahead(0.9).Up(0.02)),
                onLanding = way.Part("On the landing", hatch.Ahead(-2.1).Up(0.02).Turned(180)),
                steps = Clip("steps_run"),
            }
        );
        var cord = Prop(Cord, hatch.Shifted(0.55, 0, 0.8)).Under(way);
        opener.mark = way.Part("Next step", hatch.Shifted(0.55, 0, 0.8)).Hinted(0.9).Get<HintMark>()!;
        opener.cordOutline = cord.Add(new EnvelopCutSceneWorking { effect = cord.Get<Model>()! });
        opener.ladderOutline = opener.ladder.Add(new EnvelopCutSceneWorking { effect = opener.ladder.Get<Model>()!, Enabled = false });
        // The opener's cord and foot are the button zones, not the visible cord and ladder. The
        // foot starts hidden, so there is no climbing up until it is shown.
        opener.cord = way.Place(AtticDoorOpener.PullDown, hatch.Shifted(0.4, 0, 0.9), 1.6, 1.5, Call.To(opener, o => o.OpenAttic())).Object;
        opener.foot = way.Place("Climb up", hatch.Ahead(-1.1), 1.4, 1.6, Call.To(opener, o => o.ClimbUp())).Object.Hidden();
        way.Place("Climb down", wayDown, 1.2, 1.1, Call.To(opener, o => o.ClimbDown()));
        return way;
    }

    static void Roof(MeshBuilder m)
    {
        const double Middle = (West + East) / 2;
        // Each slope stands on its wall line and leans inwards by 42 degrees, so that its upper
        // edge ends near the middle, at a height of about 2.58.
        foreach (var side in BothSides)
            using (m.Tipped(Middle + side * (East - West) / 2, 0.35, (South + North) / 2, roll: side * 42))
            {
                m.Use(RawWood, "C9A47A");
                m.Box(0, 0, 0, 0.04, 3, North - South);
                m.Use(RawWood, Palette.Walnut);
                // The limit is 2.6 and not 2.4, so that rounding can't drop the last of the seven
                // rafters.
                for (var z = -2.4; z < 2.6; z += 0.8)
                    m.Box(-side * 0.08, 0, z, 0.14, 3, 0.1, 0.01);
            }
        using (m.At(Middle, 1.55, North - 0.1, 180))
        {
            m.Use(CatLooks.Shining, "CFE8FF");
            m.Plate(Curve.Oval(0, 0, 0.7, 0.7), 0, 0.02);
            m.Use(RawWood, Palette.Walnut);
            m.Frame(Curve.Oval(0, 0, 0.7, 0.7), [(0, 0), (0, 0.05), (0.06, 0.05), (0.06, 0)]);
            // Boxes grow upwards from their y, so each bar starts half its height below the centre
            // of the window.
            m.Box(0, -0.35, 0.03, 0.03, 0.7, 0.02);
            m.Box(0, -0.015, 0.03, 0.7, 0.03, 0.02);
        }
    }

    static void TeaChest(MeshBuilder m)
    {
        m.Use(RawWood, Palette.Pine);
        m.Box(0, 0, 0, 0.58, 0.62, 0.58, 0.01);
        m.Use(Metal, Palette.Iron);
        foreach (var y in (double[])[0.05, 0.52])
            m.Box(0, y, 0, 0.6, 0.04, 0.6);
    }

    static void Hole(MeshBuilder m)
    {
        m.Use(Matt, "1E1418");
        m.Box(0, 0, 0, 0.8, 0.01, 1.1);
        m.Use(Wood, Palette.Walnut);
        foreach (var side in BothSides)
        {
            m.Box(side * 0.44, -0.02, 0, 0.08, 0.035, 1.26);
            m.Box(0, -0.02, side * 0.59, 0.8, 0.035, 0.08);
        }
    }

    static void Lid(MeshBuilder m)
    {
        m.Use(Wood, Palette.Oak);
        // The lid begins at x = 0.01 and not round 0, because the opener turns it about its origin
        // like a hinge.
        m.Box(0.42, -0.04, 0, 0.82, 0.035, 1.1);
    }

    static void Ladder(MeshBuilder m)
    {
        m.Use(RawWood, Palette.Pine);
        foreach (var x in (double[])[-0.24, 0.24])
            m.Bar((x, 0, 0), (x, 3.1, 1.3), 0.03);
        // The eleven rungs divide the rails into twelve equal parts and follow their lean, with
        // none at the very ends.
        for (var i = 1; i < 12; i++)
            m.Bar((-0.24, i * 3.1 / 12, i * 1.3 / 12), (0.24, i * 3.1 / 12, i * 1.3 / 12), 0.022);
    }

    static void Cord(MeshBuilder m)
    {
        m.Use(Matt, Palette.Cream);
        m.Bar((0, 0.55, 0), (0, 3, 0), 0.009);
        m.Use(Satin, Palette.Tomato);
        m.Ball(0, 0.56, 0, 0.07);
        m.Lathe(0, 0.38, 0, [(0.055, 0), (0.04, 0.1), (0.02, 0.16)]);
    }
}
