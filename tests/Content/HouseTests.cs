using Content;

namespace Tests;

public class HouseTests
{
    /// <summary>A single broken number spreads with the traced light and turns a whole room black.</summary>
    [Fact]
    public void All_shapes_of_the_house_are_sound()
    {
        var meshes = House.Build().AllInChildren<Model>().Select(m => m.Mesh!).Distinct().ToList();
        Assert.All(
            meshes,
            mesh =>
            {
                Assert.NotEmpty(mesh.Triangles);
                Assert.All(mesh.Positions, p => Assert.True(float.IsFinite(p.LengthSquared()), $"{mesh.Name}: {p}"));
                Assert.All(mesh.Normals, n => Assert.True(MathF.Abs(n.LengthSquared() - 1) < 0.01f, $"{mesh.Name}: normal {n}"));
                Assert.All(mesh.Uv, at => Assert.True(float.IsFinite(at.LengthSquared()), $"{mesh.Name}: {at}"));
            }
        );
    }

    /// <summary>Levels refer to these doors and windows by their numbers, to lock, board up and open them.</summary>
    [Theory]
    [InlineData("Door", 0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 45)]
    [InlineData("Window", 0, 1, 2, 3, 5, 6, 7, 12)]
    [InlineData("Closet", 0, 1, 2, 3)]
    public void Everything_that_levels_lock_exists_once_and_starts_shut(string kind, params int[] numbers)
    {
        var all = Everything(House.Build()).ToList();
        Assert.All(
            numbers,
            number =>
            {
                var thing = Assert.Single(all, t => t.Name == $"{kind}{number}");
                Assert.All(
                    Everything(thing).Where(t => t.Name == "Leaf"),
                    leaf => Assert.Equal((Vector3.Zero, Quaternion.Identity), (leaf.LocalPosition, leaf.LocalRotation))
                );
            }
        );

        static IEnumerable<SceneObject> Everything(SceneObject at) => at.Children.SelectMany(Everything).Prepend(at);
    }

    /// <summary>A player who walks straight up to a double door looks exactly between its leaves.</summary>
    [Fact]
    public void No_glance_falls_between_the_leaves_of_a_shut_door()
    {
        Launch.Begin();
        World.Place(House.Build());
        GameLoop.Step();
        foreach (var door in World.FindAll<DoorManual>().Where(d => d.Object.Child("Hinge2") != null))
        {
            var from = door.Position + new Vector3(0, 1.05f, 0) + door.Object.Forward * 0.4f;
            Assert.Contains("Leaf", Physics.Ray(from, -door.Object.Forward, 1)?.Object.Path ?? $"{door.Name}: nothing");
        }
        Session.End();
    }
}
