using badStundent;

namespace Content.SchoolFilms;

/// <summary>Paint that has rubbed off the hero of the film onto somebody else, in the same colour.</summary>
sealed class RubsOff : Component
{
    protected override void OnEnabled() => Get<Model>()!.Mesh = SchoolFilm.Current!.Actor.Get<Understudy>()!.mess.Get<Model>()!.Mesh;
}
