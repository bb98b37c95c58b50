using Content.Gags;
using Content.People;
using Content.Scenes;
using static Content.Gags.GagWords;
using static Content.Teaser.Stagecraft;

namespace Content.Bonkfest;

/// <summary>Lets a clip give its body a voice.</summary>
sealed class Cries : Component
{
    public void Cry(string line) => Sound.Play(Clip(line), 0.7f);
}
