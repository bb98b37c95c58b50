namespace Content.People;

/// <summary>While it is shown, others aren't.</summary>
sealed class InPlaceOf : Component
{
    public Model[] others = [];

    protected override void OnEnabled() => Show(false);

    protected override void OnDisabled() => Show(true);

    void Show(bool shown)
    {
        foreach (var other in others)
            other.Enabled = shown;
    }
}
