/// <summary>A coin or star that flies to its counter, disappears there, and returns to its start for the next flight.</summary>
public class CoinsAnimation : Component
{
    public Vector2 finalPosition;
    public float time,
        Delay;

    /// <summary>True if the coin or star flies in the world, not on the canvas.</summary>
    public bool isStar;

    Vector3 startPos;

    protected override void OnStart() => startPos = Position;

    protected override void OnEnabled() => Run(Fly());

    IEnumerator<Wait> Fly()
    {
        yield return Wait.Seconds(Delay);
        var from = isStar ? new(Position.X, Position.Y) : Get<Rect>()?.AnchoredPosition ?? default;
        Tween.Value(
            Object,
            from,
            finalPosition,
            to => MoveUiElement(to.X, to.Y),
            new() { Time = time, ThenCall = (this, nameof(DestroyObject)) }
        );
    }

    public void MoveUiElement(float x, float y)
    {
        if (isStar)
            Position = new(x, y, 0);
        else if (Get<Rect>() is { } rect)
            rect.AnchoredPosition = new(x, y);
    }

    public void DestroyObject()
    {
        Object.Active = false;
        Position = startPos;
    }
}
