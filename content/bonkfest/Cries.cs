namespace Content.Bonkfest;

/// <summary>Lets an animation clip make its character cry out.</summary>
sealed class Cries : Component
{
    public void Cry(string line) => Sound.Play(Clip(line), 0.7f);
}
