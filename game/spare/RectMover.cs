/// <summary>Keeps a widget between two positions. The higher the speed, the nearer the widget is to the second position.</summary>
[Spare("The HUD and CoinMoveEffect move stars, coins and prizes to their counters")]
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
