/*
 * Lets SceneSingletons register a component it has just added itself.
 */
namespace Vanta;

interface ISceneSingleton : ISingleton
{
    void Register();
}
