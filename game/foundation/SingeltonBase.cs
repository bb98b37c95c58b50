/// <summary>Base of components that exist once per scene. <see cref="Instance"/> finds the component or creates it.</summary>
public abstract class SingeltonBase<T> : Component
    where T : SingeltonBase<T>, new()
{
    public static T? instance
    {
        get => field.IfExists();
        set;
    }

    public static T Instance => instance ??= World.Find<T>() ?? World.Place(new SceneObject(typeof(T).Name)).Add<T>();

    /// <summary>The first component remains the instance, even if more are created later.</summary>
    protected override void OnWake() => instance ??= (T)this;
}
