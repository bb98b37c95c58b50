/// <summary>Base of components that a scene has only one of. <see cref="Instance"/> finds it, or makes it on first use.</summary>
public abstract class SingeltonBase<T> : Component
    where T : SingeltonBase<T>, new()
{
    public static T? instance
    {
        get => field.IfExists();
        set;
    }

    public static T Instance => instance ??= World.Find<T>() ?? World.Place(new SceneObject(typeof(T).Name)).Add<T>();

    /// <summary>The first component stays the instance; later ones exist alongside it.</summary>
    protected override void OnWake() => instance ??= (T)this;
}
