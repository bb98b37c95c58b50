using badStundent;

namespace Content.SchoolFilms;

/// <summary>Paint that he got from the hero of the film, and so of the same colour.</summary>
sealed class RubsOff : Component
{
    protected override void OnEnabled() => Get<Model>()!.Mesh = SchoolFilm.Current!.Actor.Get<Understudy>()!.mess.Get<Model>()!.Mesh;
}
