namespace Content.Widgets;

/// <summary>Pops up with a small overshoot whenever it is shown, even while the game is paused.</summary>
sealed class Pops : Component
{
    public float After = 0;

    /// <summary>If not 0, the object slides up from this far below its place instead of growing.</summary>
    public float FromBelow;

    protected override void OnEnabled()
    {
        var options = new TweenOptions
        {
            Time = 0.38f,
            Delay = After,
            Ease = Ease.OutBack,
            RealTime = true,
        };
        if (FromBelow == 0)
        {
            Object.LocalScale = new(After > 0 ? 0 : 0.6f);
            Tween.Scale(Object, Vector3.One, options);
        }
        else if (Get<Rect>() is { } rect && !Tween.IsRunningOn(Object, TweenKind.Move))
        {
            var place = rect.AnchoredPosition;
            rect.AnchoredPosition = place - new Vector2(0, FromBelow);
            Tween.Move(rect, place, options);
        }
    }
}
