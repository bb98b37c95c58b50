namespace badStundent;

/// <summary>The double of somebody who has been hit, with the same chalk or paint on him.</summary>
public class Understudy : Component
{
    [Required]
    public SceneObject mess = null!;

    public static SceneObject Of(SceneObject star, SceneObject film)
    {
        var body = Resources.Clone("School/Doubles/" + star.Name, film)!;
        if (body.Get<Understudy>() is { } own && star.InChildren<KidHitReaction>() is { mess: { Active: true } worn })
        {
            own.mess.Get<Model>()!.Mesh = worn.Get<Model>()!.Mesh;
            own.mess.Active = true;
        }
        return body;
    }

    /// <summary>Removes what was on his head, but not the stains on his clothes.</summary>
    public void ShakesItOff() => mess.Get<Model>()!.Enabled = false;
}
