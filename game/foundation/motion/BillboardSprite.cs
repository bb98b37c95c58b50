/// <summary>A flat picture that always faces the player's eye.</summary>
public class BillboardSprite : Component
{
    protected override void OnLateFrame()
    {
        if (Camera.Main is { } eye)
            Rotation = Turn.Towards(eye.Object.Forward);
    }
}
