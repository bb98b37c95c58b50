namespace Content.Bonkfest;

/// <summary>Lets a clip play the voice of the body it moves.</summary>
sealed class Cries : Component
{
    public void Cry(string line) => Sound.Play(Clip(line), 0.7f);
}
