namespace Content.People;

/// <summary>While it is shown, others aren't. Whom somebody else has hidden, stays hidden.</summary>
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
