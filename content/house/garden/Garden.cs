using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Everything outdoors, from the street to the shed.</summary>
static class Garden
{
    /// <summary>Where the children can walk.</summary>
    static readonly Area whole = new(-10, -12, 24, 38), house = new(Plan.West - 0.15, Plan.South - 0.15, Plan.East + 0.15, Plan.North + 0.15);

    public static void Build(SceneObject home, Dictionary<string, Place> places)
    {
        Facade.Build(Site("Facade"));
        Ground(Site("Ground"));
        FrontGarden.Furnish(Site("FrontGarden"));
        Street.Build(Site("Street"));

        Site Site(string name)
        {
            var place = new SceneObject(name);
            place.SetParent(home, keepWorldPose: false);
            return new(place, places);
        }
    }

    static void Ground(Site site)
    {
        site.Build("Lawn", static m =>
        {
            m.Use(Grass, Lawn);
            foreach (var part in Shell.Around(whole, house)) m.Floor(part.West, part.South, part.East, part.North);
        });
        foreach (var part in Shell.Around(whole with { North = 60 }, house)) site.Block(part.West, -0.5, part.South, part.East, 0, part.North);
        // Thresholds lie in the thickness of the outer walls, between the ground and the rooms' floors.
        foreach (var part in Shell.Around(house, new(Plan.West, Plan.South, Plan.East, Plan.North))) site.Block(part.West, -0.5, part.South, part.East, 0, part.North);
        site.Build("Paths", static m =>
        {
            m.Use(Flags);
            m.Floor(7.0, house.North, 9.0, 38, 0.012);
            m.Use(Gravel);
            m.Floor(16.6, 12, 23.6, 38, 0.010);
            m.Use(Matt, Sandstone);
            foreach (var x in (ReadOnlySpan<double>)[6.93, 9.07])
                for (var z = house.North + 1.6; z < 37.7; z += 0.46) m.Box(x, 0, z + 0.22, 0.13, 0.07 + m.Between(0, 0.02), 0.44, 0.022, Faces.Bottom);
        });
        // Nobody leaves, even over a hedge.
        site.Block(whole.West - 0.6, 0, whole.South, whole.West, 6, 60);
        site.Block(whole.East, 0, whole.South, whole.East + 0.6, 6, 60);
        site.Block(whole.West, 0, whole.South - 0.6, whole.East, 6, whole.South);
        site.Block(whole.West, 0, 46, whole.East, 6, 46.6);
    }
}
