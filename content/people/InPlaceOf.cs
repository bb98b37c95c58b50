namespace Content.People;

/// <summary>Hides other models while its own object is shown. Models that were already hidden stay hidden.</summary>
sealed class InPlaceOf : Component
{
    public Model[] others = [];

    readonly List<Model> replaced = [];

    protected override void OnEnabled()
    {
        foreach (var other in others)
            if (other.Enabled)
            {
                other.Enabled = false;
                replaced.Add(other);
            }
    }

    protected override void OnDisabled()
    {
        foreach (var other in replaced)
            other.Enabled = true;
        replaced.Clear();
    }
}
