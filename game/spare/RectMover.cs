/// <summary>Holds a widget somewhere between two places; the faster, the nearer to the second.</summary>
[Spare("Stars, coins and prizes fly to their counters by the HUD and CoinMoveEffect")]
public class RectMover : Component
{
    public Rect? rect;
    public Vector2 StartPos,
        TargetPos;
    public float movementSpeed;

    protected override void OnStart()
    {
        rect = Get<Rect>();
        if (rect != null)
            rect.AnchoredPosition = StartPos;
    }

    protected override void OnLateFrame() =>
        Object.LocalPosition = new(Vector2.Lerp(StartPos, TargetPos, Math.Clamp(movementSpeed * Time.Delta, 0, 1)), 0);
}
