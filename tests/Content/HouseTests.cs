using Content;

namespace Tests;

public class HouseTests
{
    /// <summary>A single broken number spreads with the traced light and turns a whole room black.</summary>
    [Fact]
    public void All_shapes_of_the_house_are_sound()
    {
        var meshes = House.Build().AllInChildren<Model>().Select(m => m.Mesh!).Distinct().ToList();
        Assert.All(meshes, mesh =>
        {
            Assert.NotEmpty(mesh.Triangles);
            Assert.All(mesh.Positions, p => Assert.True(float.IsFinite(p.LengthSquared()), $"{mesh.Name}: {p}"));
            Assert.All(mesh.Normals, n => Assert.True(MathF.Abs(n.LengthSquared() - 1) < 0.01f, $"{mesh.Name}: normal {n}"));
            Assert.All(mesh.Uv, at => Assert.True(float.IsFinite(at.LengthSquared()), $"{mesh.Name}: {at}"));
        });
    }
}
