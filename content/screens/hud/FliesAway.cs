namespace Content.Screens;

/// <summary>
/// For a star that was found, or a ticket that was spent: it pops up when shown, shrinks while it flies to its goal, and disappears there.
/// This works even over a page that stops the clock.
/// </summary>
sealed class FliesAway : Component
{
    const float Popping = 0.3f,
        Flying = 0.45f;

    [Required]
    public SceneObject To = null!;

    public SceneEvent Arrived = new();

    Vector2 home;

    protected override void OnWake() => home = Get<Rect>()!.AnchoredPosition;

    protected override void OnEnabled() => Run(Fly());

    IEnumerator<Wait> Fly()
    {
        Tween.Stop(Object);
        Get<Rect>()!.AnchoredPosition = home;
        Object.LocalScale = new(0.4f);
        Tween.Scale(
            Object,
            Vector3.One,
            new()
            {
                Time = Popping,
                Ease = Ease.OutBack,
                RealTime = true,
            }
        );
        yield return Wait.RealSeconds(Popping);
        var away = new TweenOptions
        {
            Time = Flying,
            Ease = Ease.InQuad,
            RealTime = true,
        };
        Tween.Move(Object, To.Position, away);
        Tween.Scale(Object, new(0.35f), away);
        yield return Wait.RealSeconds(Flying);
        Arrived.Invoke();
        Object.Active = false;
    }
}
