namespace Content.Bonkfest;

/// <summary>The hammer. It waits raised beside the pointer, and comes down in the same frame as the click.</summary>
/// <remarks>The object's position is where the hammer's head lands.
/// Its first child is the visible hammer, which swings about the end of the handle.</remarks>
sealed class Mallet : Component
{
    const float Distance = 5.9f,
        Raised = -68,
        SizeWhenRaised = 0.55f,
        StaysDown = 0.12f,
        ComesUp = 0.14f;
    static readonly Vector3 grip = new(0.62f, 0.13f, 0);

    float sinceBlow = 1;
    Vector2? head;

    /// <summary>Makes this frame's blow land on top of somebody's head, wherever on his body the player clicked.</summary>
    public void LandOn(Vector3 top) => head = Camera.Main!.ToScreen(top).AsVector2();

    protected override void OnLateFrame()
    {
        var shape = Object.Child(0);
        // The hammer is hidden while the game is paused, except after the last hit:
        // then it stays down on the head, behind the page that ends the round.
        shape.Active = Time.Scale > 0 || head != null;
        sinceBlow += Time.Delta;
        if (Input.PointerPressed && WidgetLayer.UnderPointer == null)
        {
            sinceBlow = 0;
            if (head == null)
                Sound.Play(Clip("put_down"));
        }

        var up = Math.Clamp((sinceBlow - StaysDown) / ComesUp, 0, 1);
        var (from, direction) = Camera.Main!.RayThrough(Vector2.Lerp(head ?? Input.Pointer, Input.Pointer, up));
        Object.MoveTo(from + direction * Distance, Camera.Main.Rotation);
        Object.Child(1).Active = up == 1 && Time.Scale > 0;
        if (up == 1)
            head = null;

        var squash = MathF.Max(0, 1 - sinceBlow / StaysDown) * 0.25f;
        // The hammer is smaller while it is raised, so that it doesn't hide the next head that comes up.
        var size = float.Lerp(1, SizeWhenRaised, up);
        shape.LocalPosition = grip * size;
        shape.LocalAngles = new(0, 0, Raised * Eases.At(Ease.OutBack, up));
        shape.LocalScale = new Vector3(1, 1 - squash, 1 + squash) * size;
    }
}
