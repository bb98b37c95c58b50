/*
 * Builds the cellar and the shaft that joins its stairs to the hall. Furnish draws the steps, adds
 * the lumber and then places shelves, pillars, pipes, rats and lamps. Shaft is called separately
 * with a site of its own, whose heights start at the hall's floor and not at the cellar's. Steps
 * and Shaft share the West and East edges below and the measures in Stairs, so the two halves meet
 * only while both use them. What is drawn with Build gets its invisible walls and its ramp from
 * separate calls, which must be kept in step with the drawing.
 */
using Content.Pictures;
using static Content.HouseParts.Plan;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Damp, low, full of shelves; the stairs come down from the hall.</summary>
static class Cellar
{
    public static readonly Decor Decor = new(PaleBrick, CellarFlags)
    {
        Dado = Dado.Bare,
        HasCornice = false,
        Ceiling = "CDBFB0",
        Exposure = 2.1f,
        Echo = 1,
    };

    /// <summary>
    /// The two sides of the staircase: the open one, and the inner face of the wall at the other.
    /// Inside this class West means this edge and hides Plan.West.
    /// </summary>
    const double West = 8.68,
        East = Stairs.East - InnerWall / 2;

    public static void Furnish(Site room)
    {
        Steps(room);
        Clutter(room);

        Site.Loose(room.Put(CellarThings.Slab, 0.95, 17.75, name: "Slab"));
        // Loose passes the freezer on, so the lid can be attached to it. The lid's 0.85 is
        // measured from the freezer's own foot.
        var freezer = Site.Loose(room.Against(Compass.North, CellarThings.Freezer, 0.84));
        Site.Leaf(freezer, "Hinge", CellarThings.FreezerLid.Mesh, 0, 0.85, 0);
        room.Against(Compass.North, Shelves.Rack("Shelf", 2.0, 1.9, 0.46, 4, Pine), 4.4);
        // RackHeight must get the same height and number of boards as the rack itself, here 1.9
        // and 4, or the things would float or sink. Boards count from 0, so 3 is the last.
        room.Against(Compass.North, Kitchenware.Jam, 4.9, Shelves.RackHeight(1.9, 4, 2), away: 0.2);
        room.Against(Compass.North, Kitchenware.Jars("Jars", 5), 3.95, Shelves.RackHeight(1.9, 4, 2), away: 0.2);
        room.Against(Compass.North, Kitchenware.Pot, 4.7, Shelves.RackHeight(1.9, 4, 3), away: 0.22);
        room.Against(Compass.North, CellarThings.Crate, 3.95, Shelves.RackHeight(1.9, 4, 0), away: 0.23);
        room.Against(Compass.West, CellarThings.Boiler, 15.2);
        room.Against(Compass.West, CellarThings.Wine, 12.7);
        room.Put(CellarThings.Barrel, 0.6, 9.75);
        room.Put(CellarThings.Barrel, 1.28, 9.62);
        room.Put(CellarThings.Barrel, 0.62, 10.45);
        room.Put(Laundry.Washing, 5.0, 12.6, 8);
        room.Put(CellarThings.Crate, 5.3, 9.6, 8);
        room.Put(CellarThings.Crate, 5.95, 9.62, -5);
        // The third crate rests at 0.43 on the two before it, close to the middle between them.
        room.Put(CellarThings.Crate, 5.6, 9.60, 14, 0.43);
        room.Against(Compass.South, Shelves.Rack("LowShelf", 1.6, 1.5, 0.42, 3, Pine), 3.4);
        room.Against(Compass.South, Toys.Horse, 3.2, Shelves.RackHeight(1.5, 3, 0), away: 0.25);
        room.Against(Compass.East, Hangings.Framed("Old portrait", Paintings.LittleVorla, 0.5, 0.62), 12.1, 1.5, tilt: 9);
        room.Build(
            "Pillars",
            static m =>
            {
                // The shaft and its capital both end at Ceiling - 0.22, exactly where the beam
                // begins. A change to the beam's height must be made in all three.
                foreach (var x in (ReadOnlySpan<double>)[3.4, 6.6])
                {
                    m.Use(PaleBrick, "E0B49C");
                    m.Box(x, 0, 14.2, 0.48, Ceiling - 0.22, 0.48, 0.012, Faces.UpDown);
                    m.Use(Matt, Sandstone);
                    m.Box(x, 0, 14.2, 0.60, 0.16, 0.60, 0.02, Faces.Bottom);
                    m.Box(x, Ceiling - 0.34, 14.2, 0.62, 0.12, 0.62, 0.02);
                }
                m.Use(RawWood, Bark);
                // The beam reaches from x 0.16 to 8.52. The one along the stairs begins at 8.45,
                // so the end is buried in it and needs no face.
                m.Box(4.34, Ceiling - 0.22, 14.2, 8.36, 0.22, 0.26, 0.012, Faces.Ends | Faces.Top);
                // The beam rests on another one, which runs along the stairs.
                m.Box(8.54, Ceiling - 0.24, (Stairs.South + Stairs.North) / 2, 0.18, 0.24, Stairs.North - Stairs.South, 0.012, Faces.Top);
                // Pipes that run to every radiator but the children's.
                m.Use(Metal, Copper);
                // The pipes run just north of the beam, side by side at slightly different
                // heights, and climb to 2.99 at their eastern end.
                foreach (var (z, y) in (ReadOnlySpan<(double, double)>)[(14.75, 2.82), (15.05, 2.86)])
                    m.Tube(Curve.Through(3, (0.15, y, z), (4.5, y, z), (8.05, y, z), (8.2, 2.99, z)), 0.030, 7);
            }
        );
        // Each invisible box is 0.52 wide, 0.02 more than the shaft on every side. The positions
        // repeat those in the drawing above and must match them.
        foreach (var x in (ReadOnlySpan<double>)[3.4, 6.6])
            room.Block(x - 0.26, 0, 13.94, x + 0.26, Ceiling, 14.46);
        room.Against(Compass.South, CellarThings.Coal, 8.1);
        Site.Loose(room.Against(Compass.East, CellarThings.Panel, 11, name: "SecretPanel")).Add<Passable>();
        foreach (
            var (x, z, yaw, number) in (ReadOnlySpan<(double, double, double, int)>)
                [(2.2, 10.6, 60, 1), (5.2, 10.4, 200, 2), (7.2, 12.2, 300, 3)]
        )
            room.Put(CellarThings.Rat, x, z, yaw, name: $"Rat{number}");
        foreach (var (x, z) in (ReadOnlySpan<(double, double)>)[(4, 11), (3, 16.2), (8.2, 18.0), (8.0, 10.8)])
            room.Put(Lamps.Bulb, x, z, y: Ceiling, name: $"Bulb {x:0}");
    }

    /// <summary>Lumber round the pillars and along the walls, so that the paths between them stay clear.</summary>
    static void Clutter(Site room)
    {
        room.Put(Lumber.Trunks, 2.66, 14.2, 4);
        room.Put(Lumber.Sacks, 3.5, 14.76, 10);
        room.Put(Laundry.Mangle, 6.6, 13.55, 180);
        room.Put(Laundry.Basket, 5.95, 14.15, 200);
        room.Put(Lumber.Balls, 6.3, 14.95);
        room.Put(Lumber.SchoolDesk, 4.9, 16.6, 160);
        room.Put(Lumber.SchoolDesk, 2.55, 18.35, 190, name: "Second desk");
        room.Put(Tables.Four("Workbench", 1.8, 0.62, 0.82, Pine, hasShelf: true), 6.7, 18.5);
        // The tins stand on the workbench, whose height is also 0.82.
        room.Put(GardenTools.Tins, 6.4, 18.55, 180, 0.82);
        room.Against(Compass.North, Hangings.Framed("Old board", Paintings.Blackboard, 1.6, 0.8, Oak), 6.7, 1.7, tilt: -5);
        room.Against(Compass.West, GardenTools.Rack, 11.3);
        room.Against(Compass.West, Finery.Gown("Raincoat", Mustard, Bottle), 16.6);
        // A tilt of 180 hangs the uncle upside down.
        room.Against(Compass.South, Hangings.Gilded("Banished uncle", Paintings.Uncle, 0.56, 0.70), 5.6, 1.7, tilt: 180);
        room.Against(Compass.South, Hangings.Framed("Calendar", Paintings.Calendar, 0.42, 0.60, Oak), 1.9, 1.7, tilt: 5);
        room.Put(Rugs.Oval("Worn rug", 2.8, 2.0, DarkPlum, Oak), 3.6, 11.6, 12);
        room.Put(Rugs.Oval("Mat", 2.2, 1.5, Moss, Cream), 4.4, 16.7, -8);
        // Each bundle is made once and then hung several times below.
        Piece onions = Lumber.Hung("Onions", Mustard, 1),
            sausages = Lumber.Hung("Sausages", Terracotta, 1.8);
        // Even places get onions and odd ones sausages. They hang from the underside of the beam,
        // which runs along z 14.2, and the gaps in the list leave out the pillars at 3.4 and 6.6.
        foreach (var (i, x) in new[] { 1.3, 1.7, 4.3, 4.75, 5.2, 5.65, 7.5, 7.9 }.Index())
            room.Put(i % 2 == 0 ? onions : sausages, x, 14.2, y: Ceiling - 0.22);
        // These are the outer faces of the two pillars, 0.24 from their middles, so each web sits
        // in the angle between pillar and beam.
        foreach (var (x, yaw) in (ReadOnlySpan<(double, double)>)[(3.16, 180), (6.84, 0)])
            room.Put(Lumber.Cobweb, x, 14.1, yaw, Ceiling - 0.22);
        room.Build(
            "Joists",
            static m =>
            {
                m.Use(RawWood, Bark);
                // Seven joists, from x 0.9 to 7.98; the next would be at 9.16, over the stairs.
                // They are 0.13 high and so stay above the beam's underside.
                for (var x = 0.9; x < 8.4; x += 1.18)
                    m.Box(x, Ceiling - 0.13, 14, 0.13, 0.13, 9.7, 0.01, Faces.Top);
            }
        );

        room.Put(LabThings.KeyCard, 7.6, 16.3);
        room.Against(Compass.North, LabThings.CardReader, 9.5, 1.2);
    }

    static void Steps(Site room)
    {
        room.Build(
            "Steps",
            static m =>
            {
                m.Use(CellarFlags, "D8CEC8");
                // One box fewer than there are risers, because the last rise leads onto the
                // landing and needs no step of its own.
                for (var i = 0; i < Stairs.Risers - 1; i++)
                {
                    double z = Stairs.South + i * Stairs.Tread,
                        y = i * Stairs.Rise;
                    // The box is 0.02 deeper than the tread and shifted south by half of that, so
                    // it ends flush at the back and juts out 0.02 over the step below.
                    m.Box(
                        (West + East) / 2,
                        y,
                        z + Stairs.Tread / 2 - 0.01,
                        East - West,
                        Stairs.Rise,
                        Stairs.Tread + 0.02,
                        0.012,
                        Faces.Ends | Faces.Bottom | Faces.Front
                    );
                }
                // The brick wall under the open side of the stairs.
                m.Use(PaleBrick);
                using (m.At(West, 0, 0, yaw: 270))
                {
                    // At a yaw of 270 the plate's first coordinate is the plan's z. The outline
                    // starts at the height of the first step and slopes up to the landing, so the
                    // wall fills the side below the steps.
                    m.Plate(
                        [
                            (Stairs.South, 0),
                            (Stairs.North + 0.1, 0),
                            (Stairs.North + 0.1, StoreyHeight),
                            (Stairs.North, StoreyHeight),
                            (Stairs.South, Stairs.Rise),
                        ],
                        -0.02,
                        0,
                        0
                    );
                }
                using (m.At((West + East) / 2, 0, Stairs.North + 0.1))
                    m.Wall(-(East - West) / 2, (East - West) / 2, 0, Ceiling, []);
                m.Use(Wood, DarkWalnut);
                m.Tube(Curve.Line((West + 0.06, 1.05, Stairs.South), (West + 0.06, StoreyHeight + 0.85, Stairs.North)), 0.026, 7);
                // A baluster on every second step. Its foot starts at the bottom of the step's
                // box, one rise below the surface, so it is sunk into the stone. The count of 8
                // doesn't follow Stairs.Risers by itself.
                for (var i = 0; i < 8; i++)
                    m.Bar(
                        (West + 0.06, i * 2 * Stairs.Rise, Stairs.South + i * 2 * Stairs.Tread + 0.1),
                        (West + 0.06, i * 2 * Stairs.Rise + 1.1, Stairs.South + i * 2 * Stairs.Tread + 0.1),
                        0.014,
                        6
                    );
            }
        );
        // People walk on a smooth slope and not on the boxes. It begins one tread before the first
        // step, so it has already climbed a little where that step starts.
        room.Ramp(West, East, Stairs.South - Stairs.Tread, 0, Stairs.North, StoreyHeight);
        // Invisible walls: under the steps, and round the doorway at their upper end.
        room.Block(West - 0.05, 0, Stairs.South + 1.0, West, Ceiling, Stairs.North + 0.1);
        // This box closes the back of the stairs up to the ceiling, and the next one the thickness
        // of the floor above. Both stop at StoreyHeight or lower, so the doorway stays open.
        room.Block(West, 0, Stairs.North, East, Ceiling, Stairs.North + 0.12);
        room.Block(West, Ceiling, Stairs.North - 0.02, East, StoreyHeight, Stairs.North + 0.2);
    }

    /// <summary>The narrow space between the cellar door and the cellar's ceiling, below the hall's own stairs.</summary>
    public static void Shaft(Site shaft)
    {
        // Zero is the level of the landing here, so the parts that start at -0.2 reach down
        // towards the cellar's ceiling.
        shaft.Build(
            "Shaft",
            static m =>
            {
                double south = Stairs.South,
                    north = Stairs.North + 0.06,
                    middle = (West + East) / 2,
                    half = (East - West) / 2;
                m.Use(PaleBrick);
                // The side walls slope at the top, because the hall's stairs run above them.
                using (m.At(West + 0.04, 0, 0, yaw: 90))
                    m.Plate([(-north, -0.2), (-south, -0.2), (-south, -0.02), (-Stairs.North, Ceiling), (-north, Ceiling)], -0.02, 0, 0);
                // At a yaw of 270 the first coordinate is z, while the opposite wall at 90 needs
                // -z. Both outlines run anticlockwise as seen in their own frame; keep that when
                // changing points.
                using (m.At(East - 0.005, 0, 0, yaw: 270))
                    m.Plate([(south, -0.2), (north, -0.2), (north, Ceiling), (Stairs.North, Ceiling), (south, -0.02)], -0.02, 0, 0);
                using (m.At(middle, 0, south + 0.01))
                    m.Wall(-half, half, -0.2, 0, []);
                using (m.At(middle, 0, north, yaw: 180))
                {
                    // The wall is turned by 180 degrees, so left and right are swapped and the
                    // door's distance from the middle changes its sign. The door is centred on x
                    // 9.3 in the plan, like the bulb below.
                    var door = -(9.3 - middle);
                    m.Wall(-half, half, 0, Ceiling, [new(door - 0.5, 0, door + 0.5, 2.35)]);
                    Staircase.CellarDoorLining(m, door, 0.04);
                }
                m.Floor(West, Stairs.North, East, north + 0.1, 0.002);
                // A low wall closes the edge under the landing. It ends at 0.002, the landing's
                // own height, so no slit remains.
                using (m.At(middle, 0, Stairs.North, yaw: 180))
                    m.Wall(-half, half, -0.2, 0.002, []);
                // The underside of the steps above.
                m.Use(RawWood, Walnut);
                // The length of the slope, by Pythagoras. With 3 up and 4 along it would be 5, and
                // the angle of 36.9 degrees would give a pitch of 53.1, which lays an upright wall
                // along the stairs.
                var run = Math.Sqrt(Math.Pow(Stairs.North - south, 2) + StoreyHeight * StoreyHeight);
                using (m.Tipped(middle, -0.05, south, pitch: 90 - Math.Atan2(StoreyHeight, Stairs.North - south) * 180 / Math.PI))
                {
                    m.Wall(-half, half, 0, run, []);
                    // A film on the cellar stairs looks up at these steps, and without their beams it would show a blank slab.
                    m.Use(Wood, Walnut);
                    foreach (var side in (ReadOnlySpan<double>)[-1, 1])
                        m.Box(side * (half - 0.05), 0, 0.04, 0.08, run, 0.08, 0.008);
                    // The beams are 0.18 narrower than the shaft, because each side board's inner
                    // edge lies 0.09 from the wall, so they fit exactly between the two.
                    for (var beam = 0.3; beam < run; beam += 0.5)
                        m.Box(0, beam, 0.03, half * 2 - 0.18, 0.07, 0.05, 0.008);
                }
            }
        );
        shaft.Put(Lamps.Bulb, 9.3, 16.9, y: 2.62);
    }
}
