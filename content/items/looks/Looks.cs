namespace Content.Items;

/// <summary>
/// The looks of everything that can be carried: strong colours, and shapes that are recognised at a glance.
/// The same model is used in the house, in the hand and, drawn small, in the pockets on the screen.
/// </summary>
static class Looks
{
    static readonly (ItemName Name, Action<MeshBuilder> Make)[] all =
    [
        .. ToolLooks.All,
        .. FoodLooks.All,
        .. HouseholdLooks.All,
        .. PrankLooks.All,
    ];

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Templates()
    {
        foreach (var (name, make) in all)
        {
            var mesh = new Mesh(name.ToString(), shape => Fill(shape, make));
            yield return (
                $"Items/{name}",
                () =>
                {
                    var look = new SceneObject(name.ToString());
                    look.Add(new Model { Mesh = mesh });
                    return look;
                }
            );
        }
    }

    /// <summary>Small things are made larger than life, so that a child can make them out from above and in his hand.</summary>
    static void Fill(Mesh mesh, Action<MeshBuilder> make)
    {
        const float Plain = 0.22f;
        var builder = new MeshBuilder { Fineness = 2.5f };
        make(builder);
        builder.FillInto(mesh);
        var size = Box.Around(mesh.Positions).Size;
        var longest = MathF.Max(size.X, MathF.Max(size.Y, size.Z));
        if (longest >= Plain)
            return;
        var growth = MathF.Sqrt(Plain / longest);
        for (var i = 0; i < mesh.Positions.Length; i++)
            mesh.Positions[i] *= growth;
    }

    /// <summary>All things side by side, to check how they look.</summary>
    [Scene("ItemsOnly")]
    static IEnumerable<SceneObject> Alone()
    {
        const int Row = 11;
        var shelf = new SceneObject("Shelf");
        shelf.Add(
            new Model
            {
                Mesh = MeshBuilder.Later(
                    "Quiet shelf",
                    static b =>
                    {
                        b.Use(Pictures.Surfaces.Matt, "D8C8B0");
                        for (var step = 0; step < 7; step++)
                            b.Box(0, 0, step * -0.7, 7.4, 0.2 + step * 0.3, 0.7, 0.01);
                    }
                ),
                IsStill = true,
            }
        );
        yield return shelf;
        for (var i = 0; i < all.Length; i++)
        {
            var thing = Copy($"Items/{all[i].Name}");
            thing.LocalPosition = new((i % Row - Row / 2) * -0.62f, 0.2f + i / Row * 0.3f, i / Row * -0.7f);
            thing.LocalRotation = Turn.Yaw(-12);
            yield return thing;
        }
    }
}
