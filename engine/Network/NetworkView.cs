namespace Engine;

/// <summary>Makes an object the same one for all players of a room: calls through it reach the <see cref="RemoteAttribute"/> operations beside it there.</summary>
public sealed class NetworkView : Component
{
    /// <summary>From 1 to 999 for the objects of a scene; those made by <see cref="Network.Instantiate"/> are given one.</summary>
    public int Id;

    /// <summary>The number of the player who made it; 0 for what never travelled.</summary>
    public int Owner { get; internal set; }

    public bool IsMine => Owner == 0 || Owner == Network.Me;

    /// <param name="arguments">Whole numbers, floats, switches and texts.</param>
    public void Call(string operation, Recipients recipients, params object[] arguments) =>
        Network.Call(this, operation, recipients, arguments);
}
