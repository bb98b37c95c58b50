/// <summary>Calls events, each after its own delay, when something with the expected tag enters this trigger.</summary>
public class ObjectEnterEventTrigger : Component
{
    public ExpectedTagsEnumeration expectedTag;
    public List<UEvents> eventsOnEntering = [];

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == expectedTag.ToString())
            OnObjectEntered();
    }

    public virtual void OnObjectEntered()
    {
        foreach (var each in eventsOnEntering)
            Run(each.CallUEvent());
    }
}

/// <summary>The tags that <see cref="ObjectEnterEventTrigger"/> can wait for; the names are the tags.</summary>
public enum ExpectedTagsEnumeration
{
    Player,
    Halvric,
}
