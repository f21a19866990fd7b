namespace Vanta;

/// <summary>Another component of the same object, looked up once and again only when it has gone or was never there.</summary>
struct Companion<T> where T : Component
{
    T? byOwner;

    public T? Of(Component owner) => byOwner ? byOwner : byOwner = owner.Get<T>();
}
