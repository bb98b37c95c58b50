namespace Engine;

/// <summary>Raises events that live longer than a scene.</summary>
public static class Listeners
{
    /// <summary>Calls all listeners. If one fails, that is logged and the others are still called.</summary>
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
