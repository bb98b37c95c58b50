namespace Content.Bonkfest;

/// <summary>Lets a clip give its body a voice.</summary>
sealed class Cries : Component
{
    public void Cry(string line) => Sound.Play(Clip(line), 0.7f);
}
