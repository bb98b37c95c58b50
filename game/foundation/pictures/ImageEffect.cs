/// <summary>A picture in the world that fades in once and stays, such as an instant photo that develops.</summary>
public class ImageEffect : Component
{
    public Model? flash;

    /// <summary>How opaque the picture is now, 0 to 1.</summary>
    public float inc;

    public float startDelay = 0.1f,
        speed = 2;

    protected override void OnStart()
    {
        flash = Get<Model>();
        Run(Flash());
    }

    IEnumerator<Wait> Flash()
    {
        yield return Wait.Seconds(startDelay);
        yield return Wait.Seconds(1);
        while (inc < 1 && flash.Exists())
        {
            yield return Wait.EndOfFrame;
            inc += Time.Delta * speed;
            flash.Opacity = Math.Min(1, inc);
        }
    }
}
