/// <summary>Paints a clown's face on the teacher, one coat per brush stroke.</summary>
public class PaintTexturesOnFace : Component
{
    public const string Face = "NormalFace";

    /// <summary>The tags of the wet paint that each stroke leaves.</summary>
    public static readonly string[] Drops = ["FacePaint1", "FacePaint2", "FacePaint3"];

    public Material[] PaintTextures = [];

    public void EnableFirstFaceTexture() => Paint(0);

    public void EnableSecondFaceTexture() => Paint(1);

    public void EnableThirdFaceTexture() => Paint(2);

    void Paint(int coat)
    {
        World.WithTag(Face)!.Get<Model>()!.Material = PaintTextures[coat];
        World.WithTag(Drops[coat])!.Get<Model>()!.Enabled = true;
    }
}
