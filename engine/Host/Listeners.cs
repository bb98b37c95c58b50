namespace Engine;

/// <summary>Raises events that live longer than a scene.</summary>
public static class Listeners
{
    /// <summary>Tells all listeners; one that fails is logged and doesn't keep it from the others.</summary>
    public static void Raise(this Action? listeners)
    {
        foreach (var listener in Delegate.EnumerateInvocationList(listeners))
        {
            try
            {
                listener();
            }
            catch (Exception e)
            {
                Log.Failure(listener.Target as Component, e);
            }
        }
    }
}
