namespace Tests;

/// A fresh game without a window, for each test.
public abstract class Playing : IDisposable
{
    protected Playing() => Launch.Begin();

    public void Dispose()
    {
        Session.End();
        GC.SuppressFinalize(this);
    }

    protected static void Pass(float seconds)
    {
        for (var i = 0; i < seconds * Time.StepsPerSecond; i++)
            GameLoop.Step();
    }

    /// Returns how many seconds pass until something has happened, or infinity if it never does.
    protected static float Until(Func<bool> happened, float atMost = 60)
    {
        for (var steps = 0; steps < atMost * Time.StepsPerSecond; steps++)
        {
            if (happened())
                return steps / (float)Time.StepsPerSecond;
            GameLoop.Step();
        }
        return float.PositiveInfinity;
    }

    /// Places the hub of a level in the current scene, with everything that belongs to it. The child is alone, and no level begins.
    protected static GameManager PlaceHub()
    {
        World.PlaceAll([.. Content.Scenes.Gameplay.Alone(global::Content.Player.PracticeRoom.Bare())]);
        return GameManager.Instance!;
    }

    /// Places an object with one component in the scene.
    protected static T Place<T>(Action<T>? fill = null)
        where T : Component, new()
    {
        var made = new SceneObject(typeof(T).Name);
        made.Add<T>(c => fill?.Invoke(c));
        return World.Place(made).Get<T>()!;
    }
}
