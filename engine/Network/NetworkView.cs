namespace Engine;

/// <summary>
/// Links an object with its counterparts on the machines of the other players in the room: a call through this view
/// reaches the <see cref="RemoteAttribute"/> operations of that object on their machines.
/// </summary>
public sealed class NetworkView : Component
{
    /// <summary>
    /// From 1 to 999 for the objects of a scene. Objects made by <see cref="Network.Instantiate"/> get a larger number.
    /// </summary>
    public int Id;

    /// <summary>The number of the player who made the object; 0 if it belongs to the scene.</summary>
    public int Owner { get; internal set; }

    public bool IsMine => Owner == 0 || Owner == Network.Me;

    /// <param name="arguments">Ints, floats, bools and strings.</param>
    protected internal override void OnDestroyed() => Network.Forget(this);

    public void Call(string operation, Recipients recipients, params object[] arguments) =>
        Network.Call(this, operation, recipients, arguments);
}
