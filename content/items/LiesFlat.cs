namespace Content.Items;

/// <summary>Keeps a broken egg flat on the ground, whichever way the egg has rolled.</summary>
sealed class LiesFlat : Component
{
    protected override void OnLateFrame()
    {
        Rotation = Quaternion.Identity;
        if (
            Physics.Ray(
                Object.Parent!.Position + new Vector3(0, 0.1f, 0),
                -Vector3.UnitY,
                4,
                Layers.Mask("Default", Constant.LAYER.ENVIRONMENT)
            ) is
            { } ground
        )
            Position = ground.Point;
    }
}
