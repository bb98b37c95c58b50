/*
 * Sets up everything outdoors. Build hands each part of the garden to the builder that fills it,
 * and Ground lays the lawn, the solid ground, the paths and the borders. The builders get a Site
 * made from their own part of the home object and the one shared dictionary of places. Ground
 * reads the outlines of the pool, shed and sauna from their own plans, so the holes in the lawn
 * follow when those move. X runs from west to east, z from south to north, and the lawn lies at
 * height 0.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Everything outdoors, from the street to the shed.</summary>
static class Garden
{
    /// <summary>The grounds that the children can walk about in, and the outline of the house.</summary>
    static readonly Area whole = new(-10, -12, 24, 38),
        house = new(Plan.West - 0.15, Plan.South - 0.15, Plan.East + 0.15, Plan.North + 0.15);

    public static void Build(SceneObject home, Dictionary<string, Place> places)
    {
        Facade.Build(Site("Facade"));
        Ground(Site("Ground"));
        FrontGarden.Furnish(Site("FrontGarden"));
        Drive.Furnish(Site("Drive"));
        WestGarden.Furnish(Site("WestGarden"));
        Pool.Build(Site("BackGarden"));
        Outhouses.Build(Site("Outhouses"));
        Street.Build(Site("Street"));

        Site Site(string name)
        {
            var place = home.Part(name);
            return new(place, places);
        }
    }

    static void Ground(Site site)
    {
        // Each area becomes a hole, so no grass shows in the water or indoors. North and south
        // swap because y is minus z: an area from z 3 to 5 turns into y -5 to -3.
        Area[] cut = [house, Pool.Water, Outline(Plan.Shed), Outline(Plan.Sauna)];
        site.Build(
            "Lawn",
            m =>
            {
                m.Use(Grass, Lawn);
                // The lawn is a wall that lies on its back, so its local y axis points south.
                using (m.Tipped(0, 0, 0, pitch: -90))
                    m.Wall(
                        whole.West,
                        whole.East,
                        -whole.North,
                        -whole.South,
                        [.. cut.Select(static c => new Hole(c.West, -c.North, c.East, -c.South))]
                    );
            }
        );
        // Solid ground in bands from south to north, with a gap for the pool.
        const double Deep = -1.6;
        var pool = Pool.Water;
        site.Block(whole.West, Deep, whole.South, whole.East, 0, pool.South);
        site.Block(whole.West, Deep, pool.South, pool.West, 0, pool.North);
        site.Block(pool.East, Deep, pool.South, whole.East, 0, pool.North);
        site.Block(whole.West, Deep, pool.North, whole.East, 0, house.South);
        // The house keeps its footprint free too, so these blocks lay no ground inside it.
        site.Block(whole.West, Deep, house.South, house.West, 0, house.North);
        site.Block(house.East, Deep, house.South, whole.East, 0, house.North);
        // The ground runs on past the lawn's edge at 38, under the street.
        site.Block(whole.West, Deep, house.North, whole.East, 0, 60);

        site.Build(
            "Paths",
            static m =>
            {
                m.Use(Flags);
                // The paths lie about 0.01 above the lawn, so the surfaces do not coincide.
                m.Floor(7.0, house.North, 9.0, 38, 0.012);
                m.Floor(4.5, 5.6, 11.5, house.South, 0.012);
                m.Floor(-2.6, 15.6, house.West, 18.4, 0.012);
                m.Use(Gravel);
                m.Floor(house.East, 12, 23.6, 38, 0.010);
                m.Use(Matt, Sandstone);
                // Edging stones stand just outside the path, which spans x 7 to 9. They are 0.44
                // long and 0.46 apart, which leaves a gap of 0.02.
                foreach (var x in (ReadOnlySpan<double>)[6.93, 9.07])
                    for (var z = house.North + 1.6; z < 37.7; z += 0.46)
                        m.Box(x, 0, z + 0.22, 0.13, 0.07 + m.Between(0, 0.02), 0.44, 0.022, Faces.Bottom);
            }
        );
        // Nobody can leave the garden, even over a hedge.
        site.Block(whole.West - 0.6, 0, whole.South, whole.West, 6, 60);
        site.Block(whole.East, 0, whole.South, whole.East + 0.6, 6, 60);
        site.Block(whole.West, 0, whole.South - 0.6, whole.East, 6, whole.South);
        // The northern border stands at z 46, so the children can leave the lawn and reach the
        // street.
        site.Block(whole.West, 0, 46, whole.East, 6, 46.6);
    }

    static Area Outline(RoomPlan room) => new(room.West - 0.08, room.South - 0.08, room.East + 0.08, room.North + 0.08);
}
